import type { GuideTexts } from '../GuideTexts';

export const pt: GuideTexts = {
  charge: [
    'Carregar',
    'Conecte o produto a uma fonte USB com o cabo fornecido. Carregue-o por completo antes do primeiro uso.',
  ],
  power: [
    'Ligar e desligar',
    'Mantenha o botão de função pressionado até o indicador acender. Faça o mesmo para desligar o produto.',
  ],
  pair: [
    'Emparelhar',
    'Com o produto desligado, segure o botão de função até o indicador piscar. Selecione “{model}” no Bluetooth do celular.',
  ],
  wear: [
    'Colocar os fones',
    'O lado com os botões fica na orelha esquerda. Ajuste o arco até as duas almofadas ficarem bem apoiadas.',
  ],
  play: [
    'Reproduzir e pausar',
    'Pressione o botão de função uma vez para reproduzir a música. Pressione de novo para pausar.',
  ],
  volume: ['Ajustar o volume', 'Pressione + para aumentar o volume e − para diminuí-lo.'],
  skip: ['Mudar de faixa', 'Mantenha + pressionado para a próxima faixa ou − para a anterior.'],
  call: [
    'Atender chamadas',
    'Pressione o botão de função uma vez para atender. Pressione de novo para encerrar a chamada.',
  ],
  assistant: [
    'Assistente de voz',
    'Pressione o botão de função duas vezes para acionar o assistente de voz do celular.',
  ],
  speakerOn: ['Ligar', 'Mantenha o botão liga/desliga pressionado até o indicador acender.'],
  speakerPair: [
    'Emparelhar',
    'Com a caixa desligada, segure o botão liga/desliga até o indicador piscar. Selecione “{model}” no Bluetooth do celular.',
  ],
  speakerOff: ['Desligar', 'Mantenha o botão liga/desliga pressionado até o indicador apagar.'],
  takeOut: [
    'Ligar',
    'Retire os dois fones do estojo de carregamento. Eles ligam e se conectam entre si.',
  ],
  budsPair: [
    'Emparelhar',
    'Deixe os dois fones perto do celular e selecione “{model}” nas configurações de Bluetooth.',
  ],
  budsWear: [
    'Colocar os fones',
    'Confira as marcas L e R. Insira cada fone e gire-o de leve até ficar firme.',
  ],
  budsPlay: [
    'Reproduzir e pausar',
    'Pressione o botão R uma vez para reproduzir a música. Pressione de novo para pausar.',
  ],
  budsSkip: [
    'Mudar de faixa',
    'Pressione o botão R duas vezes para a próxima faixa ou três vezes para a anterior.',
  ],
  budsVolume: [
    'Ajustar o volume',
    'Pressione o botão L uma vez para aumentar o volume ou duas vezes para diminuí-lo.',
  ],
  budsCall: [
    'Atender chamadas',
    'Mantenha o botão L pressionado para atender. Faça o mesmo para encerrar a chamada.',
  ],
  budsAssistant: [
    'Assistente de voz',
    'Mantenha o botão R pressionado para acionar o assistente de voz do celular.',
  ],
  touchNoise: [
    'Reduzir o ruído',
    'Toque duas vezes no sensor de toque L para ativar ou desativar “{noiseMode}”.',
  ],
  touchHear: [
    'Ouvir o ambiente',
    'Toque duas vezes no sensor de toque R para ativar ou desativar “{OP_01_03}”.',
  ],
  earDetection: [
    'Pausa automática',
    'A música pausa quando você tira um fone e continua quando o recoloca. Você pode mudar isso em “{FU_CU_13}”.',
  ],
  putBack: [
    'Desligar',
    'Coloque os dois fones no estojo de carregamento. Eles desligam e começam a carregar.',
  ],
  chargeCase: [
    'Carregar o estojo',
    'Conecte o estojo de carregamento a uma fonte USB com o cabo fornecido.',
  ],
  reset: [
    'Redefinir',
    'Se os fones não responderem, coloque-os no estojo e segure os dois botões por cerca de 6 segundos, até a luz ficar vermelha.',
  ],
  modes: [
    'Três maneiras de ouvir',
    'Bloqueie o ruído, deixe o som ambiente entrar ou desative os dois para poupar bateria.',
  ],
  ambience: [
    'Alternar os modos',
    'Na tela inicial do aplicativo, escolha “{noiseMode}”, “{OP_01_03}” ou “{OP_01_01}”.',
  ],
  hearThrough: [
    'Ouvir o ambiente',
    'No aplicativo, selecione “{OP_01_03}” em “{FU_CU_03}” e ajuste quanto som deve entrar.',
  ],
  presets: [
    'Predefinições contra ruído',
    'Em “{FU_CU_03}”, escolha a predefinição para o lugar onde você está.',
  ],
  equalizer: [
    'Ajustar o som',
    'Em “{FU_CU_11}”, no aplicativo, escolha uma predefinição ou crie seu próprio som.',
  ],
  swapKeys: [
    'Inverter os lados',
    'Este guia mostra o padrão A. Para inverter L e R, selecione o padrão B em “{FU_CU_04}”, no aplicativo.',
  ],
  battery: [
    'Verificar a bateria',
    'Com os fones conectados, a tela inicial do aplicativo mostra o nível da bateria.',
  ],
};
