/*
 * Supplies the Portuguese wording of the FAQ, with the same topics and piece names as the Italian
 * table, so that one selection of pieces works in either language. Each topic pairs a question
 * with answer pieces, some of which exclude each other, such as the different first steps for
 * earbuds, worn products and speakers. Line breaks, bullets, step numbers and the asterisks before
 * notes are part of the strings themselves. Placeholders in braces are carried through untouched,
 * so a translation may move them within a sentence but must keep their spelling.
 */
import type { FaqTexts } from '../FaqTexts';

/**
 * The sentence is kept once because five entries need it: playback, calls, assistant, ambience and
 * quickHearThrough. Three of them, playback, calls and assistant, also describe the factory key
 * assignment in a neighbouring piece, and ambience does so for the touch sensors, so this sentence
 * tells readers where to look when their own assignment differs. The part before the colon belongs
 * to the placeholder and must stay with it. The constant stands above the table because the
 * table's initializer copies its value at load time.
 */
const guide = 'Com o produto conectado, “{system:keyGuide}” mostra o que cada tecla faz.';

/**
 * Facts repeated across entries have to change together. The factory assignment called pattern A
 * in keyAssign is spelled out in playback, calls, assistant and ambience: R once plays or pauses,
 * holding L answers a call, holding R starts the assistant. Some numbers are placeholders, such as
 * {levels} and {nameLength}, while others are typed into the text, such as 30 minutes in
 * earDetection and 32 or 64 instead of 16 in volumeSteps, and need editing in each language. In
 * leftUpdate, putBack is step 1, threeTimes, hold and quickly are alternative second steps, and
 * takeOut continues with 3 and 4; alone has its own 1 and 2.
 */
export const pt: FaqTexts = {
  notes: {
    since: '* Disponível a partir do firmware {since}.',
    customize:
      '* Para abrir “{FU_CU_01}”, toque no botão no canto superior direito da tela inicial do aplicativo.',
  },
  pair: {
    question: 'Como emparelho o produto com o celular?',
    earbuds:
      '1. Retire os dois fones do estojo de carregamento. Eles aguardam o emparelhamento enquanto nenhum outro dispositivo se conectar.',
    worn: '1. Com o produto desligado, mantenha o botão de função pressionado até o indicador piscar.',
    speaker:
      '1. Com a caixa de som desligada, mantenha o botão liga/desliga pressionado até o indicador piscar.',
    select:
      '2. Abra as configurações de Bluetooth do celular e selecione “{model}”.\n3. Abra este aplicativo. Ele encontra o produto automaticamente.\n* Basta emparelhar uma vez. Depois disso, o produto se reconecta ao ser ligado.',
  },
  power: {
    question: 'Como ligo e desligo o produto?',
    earbuds:
      'Os fones ligam quando são retirados do estojo de carregamento e desligam quando são guardados nele.',
    worn: 'Mantenha o botão de função pressionado até o indicador acender. Para desligar, pressione-o de novo até o indicador apagar.',
    speaker:
      'Mantenha o botão liga/desliga, na parte superior, pressionado até o indicador acender. Para desligar, pressione-o de novo até o indicador apagar.',
  },
  charge: {
    question: 'Como carrego o produto?',
    earbuds:
      'Coloque os dois fones no estojo de carregamento e feche a tampa. Para carregar o estojo, conecte-o a uma fonte USB com o cabo fornecido.',
    others: 'Conecte o produto a uma fonte USB com o cabo fornecido.',
    dry: '* Antes de conectar, verifique se a entrada e o conector estão secos.',
  },
  playback: {
    question: 'Como controlo a música e o volume?',
    guide,
    earbuds:
      'Com a atribuição de teclas de fábrica:\n• Reproduzir ou pausar: pressione o botão R uma vez.\n• Próxima faixa: pressione o botão R duas vezes.\n• Faixa anterior: pressione o botão R três vezes.\n• Aumentar o volume: pressione o botão L uma vez.\n• Diminuir o volume: pressione o botão L duas vezes.',
    others:
      '• Reproduzir ou pausar: pressione o botão de função uma vez.\n• Volume: pressione + ou −.\n• Próxima faixa: mantenha + pressionado.\n• Faixa anterior: mantenha − pressionado.',
    onCup: '* Os botões ficam na borda traseira da concha esquerda. O botão de função é o redondo.',
    inRow: '* O botão de função fica entre + e −.',
  },
  notListed: {
    question: 'O produto não aparece na lista de Bluetooth do celular',
    steps:
      '1. Carregue o produto e deixe-o ao lado do celular.\n2. Desative o Bluetooth dos outros dispositivos com que ele já foi emparelhado. Um deles pode ter se conectado primeiro.\n3. Desative e reative o Bluetooth do celular.',
    earbuds: '4. Coloque os fones no estojo de carregamento, retire-os de novo e repita a busca.',
    others: '4. Desligue o produto, coloque-o de novo no modo de emparelhamento e repita a busca.',
  },
  noSound: {
    question: 'O produto está conectado, mas não sai som',
    checks:
      '• Verifique se “{model}” está selecionado como saída de áudio do celular.\n• Aumente o volume no celular e no produto.\n• No Android, verifique nas configurações de Bluetooth se o áudio de mídia está ativado para o produto.',
    multipoint: '• Se houver um segundo dispositivo conectado, pare a reprodução nele.',
    restart: 'Se isso não resolver, desligue o produto e ligue-o novamente.',
  },
  calls: {
    question: 'Como atendo e encerro chamadas?',
    guide,
    byHolding:
      'Com a atribuição de teclas de fábrica, mantenha o botão L pressionado para atender. Faça o mesmo para encerrar a chamada.',
    worn: 'Pressione o botão de função uma vez para atender. Pressione-o de novo para encerrar a chamada.',
    apps: '* Alguns aplicativos de chamadas não respondem aos botões. Nesse caso, use a tela do celular.',
  },
  assistant: {
    question: 'Como aciono o assistente de voz do celular?',
    guide,
    button: 'Com a atribuição de teclas de fábrica, mantenha o botão R pressionado.',
    worn: 'Pressione o botão de função duas vezes.',
    setUp:
      'O assistente, como a Siri ou o Google Assistente, precisa estar configurado no celular.',
    alexa:
      'Se preferir a Amazon Alexa, selecione-a em “{system:FU_CU_09}”. Você também precisa do aplicativo Amazon Alexa.',
    android:
      'No Android, a partir do firmware {freeKeys}, você também pode atribuir o Google Assistente a um dos lados em “{system:FU_CU_09}”.',
  },
  parts: {
    question: 'Onde encontro peças de reposição?',
    answer:
      'Com o produto conectado, abra “{system:BU_05} > {FU_UT_06}”. A página de peças do {model} será aberta no navegador.',
  },
  battery: {
    question: 'Como vejo o nível da bateria?',
    home: 'Conecte o produto e abra este aplicativo. A tela inicial mostra o nível junto à imagem do produto.',
    eachSide: 'Os fones L e R são exibidos separadamente.',
    chargingCase: 'O nível do estojo de carregamento também é exibido.',
    rough: '* O nível é uma estimativa e varia em etapas.',
  },
  notCharging: {
    question: 'O produto não carrega ou não liga',
    cable: '• Encaixe o conector USB até o fim e experimente outro cabo e outra fonte.',
    earbuds:
      '• Limpe os contatos dos fones e do estojo com uma haste de algodão seca e verifique se os dois fones estão bem encaixados.',
    empty:
      '• Após muito tempo sem uso, a bateria pode precisar carregar um pouco antes de o produto responder.\n• Carregue em temperatura ambiente.\nSe o produto esquentar além do normal, desconecte o cabo, pare de usá-lo e fale conosco.',
  },
  shortBattery: {
    question: 'A bateria acaba rápido',
    causes: 'A autonomia é menor nestes casos:\n• Com volume alto\n• Em locais frios',
    ambience: '• Quando “{FU_CU_03}” não está em “{OP_01_01}”',
    ldac: '• Quando o codec LDAC está em uso',
    age: 'Além disso, toda bateria perde capacidade com o tempo. Se a autonomia continuar muito curta após uma carga completa, fale conosco.',
  },
  colour: {
    question: 'O aplicativo mostra meu produto na cor errada',
    answer:
      'O produto não informa sua cor ao aplicativo. Escolha-a em “{system:FU_CU_08} > {FU_CU_10}”. Isso muda apenas a imagem no aplicativo.',
  },
  appNotFound: {
    question: 'O aplicativo não encontra o produto',
    steps:
      '1. Verifique se o produto aparece como conectado nas configurações de Bluetooth do celular e se reproduz música.\n2. Nas configurações do celular, permita que este aplicativo use o Bluetooth (“Dispositivos por perto” no Android).\n3. Volte ao aplicativo e toque em “{BU_57}”, se o botão aparecer.\n4. Se isso não resolver, remova o produto das configurações de Bluetooth e emparelhe-o novamente.',
    secondApp:
      '* O produto se conecta a este aplicativo em apenas um celular por vez. Feche o aplicativo no outro celular.',
  },
  permissions: {
    question: 'Por que o aplicativo pede minha localização?',
    answer:
      '• Versões mais antigas do Android só deixam um aplicativo buscar produtos Bluetooth se ele tiver acesso à localização.\n• “{FU_UT_13}” usa sua localização para registrar onde o produto esteve conectado pela última vez. Você pode deixar esse recurso desativado.',
  },
  otherPhone: {
    question: 'Como troco para outro celular?',
    disconnect:
      '1. Abra “{FU_CU_01}” e toque em “{BU_18}”. O produto se desconecta e entra no modo de emparelhamento.',
    managed:
      '1. Desconecte o produto nas configurações de Bluetooth do celular atual e coloque-o no modo de emparelhamento.',
    select:
      '2. Selecione “{model}” nas configurações de Bluetooth do outro celular.\n* Se o produto insistir em voltar ao primeiro celular, desative o Bluetooth dele por um instante.',
  },
  dropouts: {
    question: 'O som fica cortando',
    checks:
      '• Mantenha o celular perto do produto, sem o corpo, paredes ou metal entre eles.\n• Afaste-se de roteadores Wi-Fi e fornos de micro-ondas. Estações e outros locais movimentados também têm muita interferência.\n• Feche os aplicativos que não estiver usando.',
    codec:
      '• Selecione {stableCodec} em “{audio:FU_CU_02}”. Ele exige menos banda que os codecs de alta qualidade.',
    android: '• No Android, selecione AAC em “{audio:FU_CU_02}”.',
    lowLatency: '• Desative “{FU_CU_15}”.',
  },
  delay: {
    question: 'O som fica atrasado em vídeos ou jogos',
    cause:
      'O Bluetooth sempre atrasa um pouco o som. A maioria dos aplicativos de vídeo compensa isso, mas jogos e transmissões ao vivo muitas vezes não conseguem.',
    lowLatency: 'Para reduzir o atraso, ative “{audio:FU_CU_15}”.',
    withoutLdac: '* Esse modo não pode ser usado com LDAC. O codec muda para AAC.',
    others:
      'Se o atraso for maior que o normal, feche outros aplicativos, reinicie o vídeo e reconecte o produto.',
  },
  quiet: {
    question: 'O som está muito baixo',
    checks:
      '• Aumente o volume no celular, no aplicativo de música e no produto.\n• Verifique se há um limite de volume definido no celular.',
    inEar: '• Remova a sujeira das ponteiras e das saídas de som.',
    balance: '• Se só um lado estiver baixo, verifique “{audio:FU_CU_12}”.',
    speaker: '• Verifique se nada está cobrindo a caixa de som.',
  },
  microphone: {
    question: 'A outra pessoa não me ouve bem',
    checks:
      '• Na tela da chamada, verifique se “{model}” está selecionado e se o microfone não está silenciado.\n• Permita que o aplicativo de chamadas use o microfone.\n• Mantenha cabelos e roupas longe do produto e fique de costas para o vento.',
    corded: '• Deixe o controle solto, por fora da roupa.',
  },
  computer: {
    question: 'Posso usar o produto com um computador?',
    answer:
      'Sim, se o computador for compatível com áudio Bluetooth.\n1. Coloque o produto no modo de emparelhamento.\n2. Adicione “{model}” nas configurações de Bluetooth do computador.\n3. Selecione-o como saída de som.\n* Este aplicativo funciona apenas no Android e no iOS.',
  },
  codecs: {
    question: 'Quais codecs são compatíveis e como escolho um?',
    list: 'O produto é compatível com {codecs}. O iPhone usa apenas AAC e SBC.\nEscolha o codec em “{audio:FU_CU_02}”.',
    androidOnly: 'Essa configuração aparece apenas no Android.',
    restart:
      'Reinicie o produto quando o aplicativo pedir. O novo codec passa a ser usado em seguida.',
    inCase: '{ME_069}',
  },
  codecStays: {
    question: '{ME_EX_001}',
    phone:
      'Um codec só é usado se o celular também for compatível com ele. Caso contrário, a conexão usa AAC ou SBC.\n• Confira na ficha técnica do celular se ele é compatível com o codec. O iPhone usa apenas AAC e SBC.\n• No Android, abra o item do produto nas configurações de Bluetooth e ative o áudio HD ou o codec, se houver essa opção.',
    lowLatency: '• Para usar LDAC, desative “{FU_CU_15}”.',
    twsPlus: '• {ME_031_05}',
    pairAgain:
      '• Desligue o produto e ligue-o novamente. Se o codec ainda não mudar, remova o produto das configurações de Bluetooth e emparelhe-o de novo.',
  },
  settings: {
    question: 'Onde ficam as configurações do produto?',
    where:
      'Com o produto conectado, toque no botão no canto superior direito da tela inicial do aplicativo. “{FU_CU_01}” reúne todas as configurações do {model}.',
    tabs: 'Elas estão divididas entre as abas “{FU_CU_21}” e “{FU_CU_22}”.',
    app: 'As configurações do próprio aplicativo ficam em “{FU_UT_12}”, no menu do canto superior esquerdo.',
  },
  withoutApp: {
    question: 'O aplicativo precisa ficar aberto enquanto eu ouço?',
    answer:
      'Não. O produto toca pela conexão Bluetooth do celular, com ou sem o aplicativo. O aplicativo serve para alterar configurações e ver o estado do produto.\n* “{FU_UT_13}” só registra a localização enquanto o aplicativo está em execução, mesmo que em segundo plano.',
  },
  guideSounds: {
    question: 'Posso desativar a orientação por voz?',
    answer:
      'Sim. Abra “{system:FU_CU_05}” e selecione “{OP_29_02}”. Os tons de confirmação não podem ser desativados.',
  },
  rename: {
    question: 'Como altero o nome Bluetooth?',
    answer:
      '1. Abra “{system:FU_CU_08} > {OP_12}”.\n2. Digite até {nameLength} caracteres. São aceitos apenas letras sem acento ou cedilha, números, espaços e símbolos básicos.\n3. Siga as instruções do aplicativo para reiniciar o produto e emparelhá-lo novamente. Até lá, o celular mostra o nome antigo.',
  },
  version: {
    question: 'Qual é a versão do firmware do meu produto?',
    where: 'Abra “{system:FU_CU_08}” e veja “{OP_14}”.',
    eachSide:
      'As versões dos fones R e L são exibidas separadamente. “0000” significa que não foi possível ler a versão daquele fone.',
  },
  update: {
    question: 'Como atualizo o firmware?',
    steps:
      'Quando há um novo firmware, aparece um aviso na tela inicial do aplicativo. O celular precisa estar conectado à internet.\n1. Carregue o produto e o celular.\n2. Toque em “{BU_16}” no aviso.\n3. Toque em “{BU_15}” e siga as instruções. Mantenha o aplicativo aberto e o produto perto do celular até o fim.',
    time: '* A atualização leva até {minutesAndroid} minutos no Android e até {minutesIos} minutos no iPhone.',
    androidOnly:
      '* Este produto só pode ser atualizado com um celular Android. A atualização leva até {minutesAndroid} minutos.',
    cable: '* {ME_FW_08}',
  },
  updateFails: {
    question: 'A atualização do firmware falha ou para',
    steps:
      '1. Carregue o produto. A atualização não começa com a bateria fraca.\n2. Desligue o produto, ligue-o novamente e conecte-o ao aplicativo.\n3. Pare a música e afaste-se de roteadores Wi-Fi e de outros dispositivos Bluetooth.\n4. Inicie a atualização de novo e deixe o aplicativo na tela até o fim.',
    cable: '* {ME_FW_08}',
    earbuds:
      '* Só coloque os fones no estojo de carregamento, ou os retire dele, quando o aplicativo pedir.',
    multipoint: '* Se houver um segundo dispositivo conectado, desconecte-o antes de começar.',
    reset: '* Se o produto não funcionar bem após a atualização, redefina-o.',
  },
  reset: {
    question: 'Como redefino o produto?',
    when: 'Redefina o produto se ele parar de responder ou não se conectar mais.',
    earbuds: '1. {ME_FW_37}',
    others:
      '1. Mantenha o botão de função e + pressionados ao mesmo tempo até o produto reiniciar.',
    pairAgain: '2. {ME_060}\n3. {ME_062}',
  },
  locator: {
    question: 'O aplicativo ajuda a encontrar um produto perdido?',
    answer:
      'Ele mostra onde o produto esteve conectado ao celular pela última vez, desde que o recurso tenha sido ativado antes.\n• Para ativá-lo, abra “{FU_UT_12} > {FU_UT_13}” no menu do canto superior esquerdo.\n• Para ver o local, abra “{FU_UT_02}” no mesmo menu.\n* O aplicativo não rastreia um produto que mudou de lugar depois de ser desconectado.',
  },
  dataSharing: {
    question: 'Como paro de compartilhar dados de uso?',
    answer:
      'Abra “{FU_UT_12} > {FU_UT_14}” no menu do canto superior esquerdo e desative a opção. Todos os recursos do aplicativo continuam disponíveis.\nO item “{FU_UT_10}”, no mesmo menu, explica o que é coletado.',
  },
  language: {
    question: 'Como mudo o idioma do aplicativo?',
    answer:
      'O aplicativo segue o idioma do celular. Altere-o nas configurações do celular e abra o aplicativo de novo. Se o idioma não estiver disponível, o aplicativo aparece em inglês.',
  },
  care: {
    question: 'Como limpo e guardo o produto?',
    wipe: '• Limpe-o com um pano macio e seco. Não use álcool, tíner nem outros solventes.',
    inEar:
      '• Retire as ponteiras para lavá-las e deixe-as secar por completo antes de recolocá-las.',
    headphones: '• Após o uso, enxugue o suor das almofadas e deixe-as secar à sombra.',
    store:
      '• Mantenha-o longe de calor, umidade e luz solar direta.\n• Carregue-o antes de guardá-lo por muito tempo e, depois, de vez em quando.',
  },
  manual: {
    question: 'Onde posso ler o manual?',
    where:
      'Com o produto conectado, abra “{system:BU_05} > {FU_UT_04}”. O manual abre no navegador, por isso o celular precisa estar conectado à internet.',
    quickGuide: 'Para ver as operações básicas em imagens, abra “{system:FU_CU_07}”.',
  },
  contact: {
    question: 'Como solicito um reparo ou falo com o suporte?',
    answer:
      'Toque em “{FU_UT_05}” no menu do canto superior esquerdo. Tenha em mãos:\n• O modelo ({model}) e a versão do firmware\n• O modelo do celular e a versão do sistema operacional\n• O que acontece e o que você já tentou\n• O comprovante de compra, em caso de reparo',
  },
  fit: {
    question: 'Os fones ficam frouxos ou os graves estão fracos',
    eartips:
      'Nos dois casos, geralmente as ponteiras não estão vedando bem o ouvido.\n• Confira as marcas L e R, insira cada fone e gire-o de leve até ficar firme.\n• Experimente ponteiras de outro tamanho. Cada ouvido pode precisar de um tamanho diferente.',
    fins: '• Encaixe a aleta de borracha na dobra da orelha.',
  },
  oneSide: {
    question: 'Só um dos fones toca',
    answer:
      '1. Verifique se os dois fones estão carregados.\n2. {ME_068}\n3. Deixe os fones próximos por um instante para que se conectem entre si.\n4. Se um deles continuar sem som, redefina o produto.',
  },
  bothBuds: {
    question: 'O aplicativo mostra “{ME_090}”',
    answer:
      'Estas configurações só podem ser alteradas com os dois fones conectados:\n{bothBuds}\nRetire os dois fones do estojo de carregamento, aguarde a conexão e tente novamente.',
  },
  keyAssign: {
    question: 'Posso mudar a função dos botões?',
    where: 'Sim, em “{system:FU_CU_04}”.',
    swap: 'O padrão A é o de fábrica. O padrão B inverte os comandos dos lados L e R.',
    common: 'O padrão C dá os mesmos comandos aos dois lados.',
    free: 'A partir do firmware {freeKeys}, você pode escolher a função de cada comando. As versões anteriores oferecem padrões prontos.',
    inCase: '{ME_069}',
  },
  ambience: {
    question: 'Como alterno entre “{noiseMode}” e “{OP_01_03}”?',
    app: 'Selecione o modo na tela inicial do aplicativo ou em “{audio:FU_CU_03}”.\n• “{noiseMode}” reduz o ruído ao seu redor.\n• “{OP_01_03}” permite ouvir o ambiente.\n• “{OP_01_01}” desativa os dois.',
    eachSide:
      'Com a atribuição de teclas de fábrica, você também pode tocar duas vezes no sensor de toque L para “{noiseMode}” ou duas vezes no sensor R para “{OP_01_03}”.',
    guide,
  },
  hearThrough: {
    question: 'Como ouço melhor o que está ao meu redor?',
    answer:
      'Abra “{audio:FU_CU_03}” e selecione “{OP_01_03}”. Depois, ajuste em {levels} níveis quanto som deve entrar.\n* Mesmo nesse modo, alguns sons podem passar despercebidos. Tenha cuidado no trânsito.',
  },
  noiseRemains: {
    question: 'Ainda ouço ruído com “{noiseMode}”',
    limits:
      'Esse modo funciona melhor com sons graves e constantes, como motores e ar-condicionado. Vozes e sons repentinos continuam parcialmente audíveis.',
    earbuds: '• Use ponteiras que vedem bem o ouvido.',
    headphones: '• Verifique se as almofadas estão bem apoiadas, sem cabelo ou óculos por baixo.',
    presets: '• Em “{audio:FU_CU_03}”, escolha a predefinição adequada ao lugar onde você está.',
    wind: '• Com vento forte, selecione “{OP_01_01}” para reduzir o ruído do vento.',
  },
  personalize: {
    question: 'Como adapto “{noiseMode}” aos meus ouvidos e ao ambiente?',
    answer:
      '• Aos seus ouvidos: coloque os dois fones em um lugar silencioso, abra “{audio:FU_CU_03}”, selecione “{noiseMode}” e toque em “{FU_CU_16}” mais abaixo. Não mexa nos fones durante a medição.\n• Ao ambiente: com “{noiseMode}” selecionado, escolha a predefinição “Optimized”. O produto mede o ruído e se ajusta a ele.',
  },
  quickHearThrough: {
    question: 'Posso conversar com alguém sem tirar os fones?',
    answer: 'Sim, com “{OP_03}”. O recurso abaixa a música e deixa as vozes passarem.',
    guide,
    settings:
      'Você pode ajustá-lo em “{audio:OP_03}”.\n* Enquanto ele está ativo, algumas configurações, como o equalizador, não podem ser alteradas.',
  },
  equalizer: {
    question: 'Como ajusto os graves e os agudos?',
    where:
      'Abra “{audio:FU_CU_11}”. Escolha uma predefinição ou ajuste as bandas e salve o resultado como sua própria configuração.',
    parametric:
      'Use “{ME_126_01}” para ajustes rápidos ou “{ME_127_01}” para definir em detalhe a frequência, o ganho e o fator Q.',
    sharing:
      'O menu no canto superior direito de “{ME_127_01}” oferece “{ME_131_03}” e “{ME_131_04}”, com os quais você pode trocar configurações por meio de códigos 2D.',
    sampleRate: '* {ME_128}',
  },
  balance: {
    question: 'Posso ajustar o balanço entre esquerda e direita?',
    answer:
      'Sim. Abra “{audio:FU_CU_12}” e mova o controle para o lado que deve soar mais alto. “{BU_29}” o leva de volta ao centro.',
  },
  volumeSteps: {
    question: 'O volume muda demais a cada toque',
    answer:
      'Abra “{audio:FU_CU_23}” e escolha 32 ou 64 níveis em vez de 16. Quanto mais níveis, menor é cada mudança.',
  },
  sidetone: {
    question: 'Posso ouvir minha própria voz nas chamadas?',
    answer:
      'Sim. Ative “{audio:OP_33}”. Durante as chamadas, o microfone leva sua voz e os sons ao redor aos seus ouvidos.',
  },
  multipoint: {
    question: 'Posso conectar dois dispositivos ao mesmo tempo?',
    intro:
      'Sim. Por exemplo, você pode ouvir música do computador e continuar recebendo as chamadas do celular.',
    managed:
      '1. Abra “{system:FU_CU_18}” e toque em “{BU_41}”.\n2. Selecione “{model}” nas configurações de Bluetooth do segundo dispositivo.',
    byHand:
      '1. Emparelhe o produto com cada dispositivo, um de cada vez.\n2. Enquanto ele estiver conectado a um, selecione “{model}” nas configurações de Bluetooth do outro.',
    oneAtATime: '* Só um dispositivo toca por vez. Pause-o antes de iniciar a reprodução no outro.',
  },
  earDetection: {
    question: 'A música pausa ou os fones desligam sozinhos',
    answer:
      'Os fones detectam se estão em uso. Eles podem pausar a música quando você os tira e desligar após 30 minutos fora dos ouvidos.\nVocê pode desativar cada uma dessas funções em “{system:FU_CU_13}”.\n* Se isso acontecer durante o uso, limpe os fones e verifique o encaixe.',
  },
  autoPowerOff: {
    question: 'Os fones desligam quando não estão conectados',
    answer:
      'Para poupar bateria, eles desligam algum tempo depois de perder a conexão. Para mantê-los ligados, desative “{system:FU_CU_06}”.',
  },
  touchSensors: {
    question: 'Os sensores de toque respondem fácil demais ou não respondem',
    answer:
      'Abra “{system:FU_CU_19}”. Ali você pode mudar a sensibilidade ou desativar os sensores.\n* Toque no centro do sensor com o dedo seco. Ele pode não responder com luvas.',
  },
  buttonSpeed: {
    question: 'Cliques duplos e triplos não são reconhecidos',
    answer:
      'Abra “{system:FU_CU_25}” e selecione “{OP_57_01}”. Assim, o produto espera mais tempo pelo próximo clique.',
  },
  ldac: {
    question: 'Como ouço com LDAC?',
    answer:
      'Você precisa de um celular Android compatível com LDAC. Ele não está disponível no iPhone.\n1. Selecione LDAC em “{audio:FU_CU_02}”.\n2. Se as configurações de Bluetooth do celular tiverem uma opção de LDAC ou áudio HD, ative-a.\n3. Reproduza uma música e confira “{ME_031_02_01}” no aplicativo.\n* {ME_228_02}',
  },
  spatialAudio: {
    question: 'Como configuro o 360 Reality Audio?',
    answer:
      'Abra “{audio:360 Reality Audio}” e siga as instruções. O formato das suas orelhas é medido por fotos, e o resultado é usado para otimizar um serviço de música compatível.\n* O item só aparece em celulares com câmera e conectados à internet.\n* Os serviços de música podem ser pagos.',
  },
  leftUpdate: {
    question: 'O lado L não se conecta durante a atualização do firmware',
    intro:
      'Os dois fones são atualizados um após o outro, por isso o lado L precisa ser emparelhado separadamente.',
    putBack: '1. {ME_FW_16}',
    threeTimes: '2. {ME_FW_17}',
    hold: '2. {ME_FW_32}',
    quickly: '2. {ME_FW_36}',
    takeOut:
      '3. {ME_FW_18}\n4. Nas configurações de Bluetooth do celular, emparelhe com o nome que o aplicativo mostra. Depois, volte ao aplicativo e toque em “{BU_09}”.',
    alone:
      '1. {ME_FW_46_02}\n2. Nas configurações de Bluetooth do celular, emparelhe com o nome que começa com “L_”. Depois, volte ao aplicativo e toque em “{BU_09}”.',
    reserved: '* {ME_FW_33}',
  },
  noUpdate: {
    question: 'Por que o aplicativo não oferece atualização de firmware?',
    answer:
      'O firmware do {model} não pode ser atualizado com este aplicativo. Isso não é um defeito, e você não precisa fazer nada.',
  },
  endOfSupport: {
    question: 'O que significa “{ME_267_01}”?',
    answer:
      'O suporte ao {model} neste aplicativo terminou em março de 2025. Você ainda pode usar o produto com o aplicativo, mas o funcionamento não é mais garantido. Ouvir por Bluetooth continua igual.\nPara ocultar o aviso, marque “{ME_155}” antes de fechá-lo.',
  },
};
