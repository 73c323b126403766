/*
 * Builds the Portuguese privacy policy as one plain-text string in a template literal. The literal
 * is evaluated once, when the module is first loaded: `maker.name` goes into the opening sentence
 * and `maker.supportSite` onto a line of its own in section 9. Importers then share the finished
 * string, so a later change to `maker` would not reach the text. The layout lies in the string
 * itself: line breaks are those of the source, and `\t` puts a tab between a section number such
 * as 2. or (1) and its title, while the bullets of section 4 are followed by a plain space.
 */
import { maker } from '../maker';

/**
 * The cross-references are typed by hand: section 6 points to the purposes in section 2, and
 * section 11 points to sections 2, 4 and 9. Inserting a section before one of these means
 * renumbering the titles and the references together. Section 2 likewise announces three kinds of
 * data, which matches its items (1) to (3). Menu names such as “Compartilhamento de dados” are
 * fixed words, not looked up, so a renamed label has to be changed here too. The text starts right
 * after the backtick to avoid an empty first line, and any indentation added to a line would
 * become part of the policy.
 */
export const privacyPolicy = `Política de privacidade

A ${maker.name} (“nós”) respeita a sua privacidade. Esta política explica quais dados o aplicativo “Norvek | Quellin” (o “Aplicativo”) trata, por que faz isso e quais são as suas escolhas.

1.\tAbrangência desta política
Esta política se aplica ao Aplicativo no Android e no iOS. Ela não se aplica aos nossos sites nem aos aplicativos e serviços de outras empresas que você abre a partir do Aplicativo, que têm políticas próprias. A Norvek é responsável pelo tratamento de dados descrito nesta política, a menos que outra empresa seja indicada.

2.\tDados coletados e finalidades de uso
Você não precisa de conta, e o Aplicativo não pede seu nome nem seus dados de contato. Ele trata três tipos de dados.
(1)\tInformações sobre o seu celular
Sistema operacional e sua versão, código de idioma, país ou região e fuso horário. O Aplicativo usa esses dados para aparecer no seu idioma e oferecer o que está disponível no seu país. Se você concordou com o compartilhamento de dados, também os usamos para saber em quais celulares o Aplicativo precisa melhorar.
(2)\tLocalização atual
Se você ligar o Localizador de produto, o Aplicativo registra onde está o seu celular quando o produto se conecta, se desconecta, sai do alcance ou volta, inclusive enquanto é executado em segundo plano. Assim você pode reencontrar o produto. Os registros ficam no seu celular e não são enviados a nós. Versões antigas do Android também pedem que você permita o acesso à localização para que o Aplicativo possa procurar dispositivos Bluetooth. O Aplicativo não registra sua localização para essa finalidade.
(3)\tUso das funções do Aplicativo
Se você concordou com o compartilhamento de dados, recebemos estatísticas de uso: o modelo do seu produto, as funções e configurações que você usa, como o cancelamento de ruído, o equalizador e os temporizadores, e as palavras que você pesquisa na FAQ. Nós as usamos para ver quais funções são úteis e quais são difíceis de usar, e para melhorar nossos aplicativos e produtos. Com elas, não coletamos nomes, dados de contato, localizações, fotos nem gravações. Não digite dados desse tipo na pesquisa da FAQ.

3.\tBase legal
Só coletamos estatísticas de uso com o seu consentimento. O Aplicativo usa sua localização, a câmera e o microfone somente para as funções que você escolhe e somente depois que você permite isso no celular. A câmera serve para fotografar suas orelhas e ler configurações do equalizador em um código 2D, e o microfone, para testar como sua voz soa nas chamadas. Tratamos outros dados quando o Aplicativo não poderia oferecer sem eles a função que você pediu ou quando a lei exige. Se você recusar ou revogar o consentimento para o compartilhamento de dados, todas as funções do Aplicativo continuarão disponíveis.

4.\tTransferência de dados a terceiros
Não vendemos os seus dados. Eles só chegam a terceiros nestes casos:
• Um prestador de serviços de análise armazena e avalia as estatísticas de uso para nós. Ele atribui um identificador aleatório a cada instalação do Aplicativo.
• Se você medir suas orelhas para o 360 Reality Audio, as fotos das suas orelhas e o código do seu país são enviados ao servidor da Rudi, que calcula seus dados de medição. Nós não armazenamos, analisamos nem usamos as fotos. A Rudi as trata de acordo com seus próprios termos.
• Se depois você otimizar um aplicativo de música, seus dados de medição são colocados no servidor para que esse aplicativo os busque, sob um identificador calculado a partir do endereço Bluetooth do seu produto. O aplicativo de música não recebe fotos.
• Quando você vê uma localização salva em um mapa, o serviço de mapas recebe essa localização. O mapa do Google também informa ao Google seu uso e suas falhas, com dados do telefone, seja qual for sua escolha em “Compartilhamento de dados”.
• Quando o Aplicativo lê um código 2D ou procura seu rosto, um software do Google avalia as imagens no seu telefone. Em iPhones, ele informa ao Google como é usado e como funciona, com um identificador aleatório e dados do telefone, seja qual for sua escolha em “Compartilhamento de dados”. Ele não envia imagens.
• Quando o Aplicativo baixa atualizações ou outros conteúdos, o servidor recebe seu endereço IP, como em qualquer conexão com a internet.
• Divulgamos dados quando a lei nos obriga.
As empresas citadas aqui podem tratar dados fora do seu país. Quando a lei exige, protegemos essas transferências com contratos adequados.

5.\tSegurança
O Aplicativo envia os dados por conexões criptografadas. Os dados no seu celular são protegidos pelas funções de segurança do próprio aparelho; por isso, use um bloqueio de tela. Só tem acesso às estatísticas de uso quem precisa delas para o trabalho. Se, apesar dessas medidas, dados que mantemos sobre você chegarem ao conhecimento de terceiros, informaremos você e as autoridades, como a lei exige.

6.\tPrazo de retenção
Guardamos as estatísticas de uso somente pelo tempo que as finalidades da seção 2 exigem e depois as excluímos ou as tornamos totalmente anônimas. As localizações e configurações salvas ficam no seu celular até serem substituídas ou até você excluir o Aplicativo. As fotos das suas orelhas são excluídas do celular na próxima vez que o Aplicativo é iniciado. Os dados de medição ficam no servidor até que uma nova medição os substitua ou você nos peça a exclusão. Uma gravação feita no Teste de chamada nunca sai do seu celular e é substituída pela seguinte.

7.\tCrianças
O Aplicativo não se destina a crianças. Se você tem menos de 16 anos ou ainda não atingiu a idade em que pode consentir por conta própria no seu país, peça a um dos pais ou ao responsável legal que decida por você sobre o compartilhamento de dados. Se soubermos que recebemos dados de uma criança sem o consentimento necessário, nós os excluiremos.

8.\tSeus direitos
Você pode revogar seu consentimento a qualquer momento em “Compartilhamento de dados”, no menu do Aplicativo, e desligar o registro de localizações em “Localizador de produto”. Conforme a lei aplicável a você, também pode nos pedir acesso aos seus dados, a correção, a exclusão ou a portabilidade deles para outro fornecedor, ou a restrição do uso, e pode se opor ao uso deles. Como as estatísticas de uso não mostram quem você é, podemos precisar de mais informações para encontrar as suas. Respondemos às solicitações gratuitamente e em até um mês, a menos que a lei conceda mais tempo para uma solicitação complexa.

9.\tContato
Em caso de dúvidas sobre esta política e para exercer seus direitos, fale conosco pelo nosso site de suporte:
${maker.supportSite}

10.\tAutoridades de proteção de dados
Se você acredita que tratamos seus dados de forma ilícita, pode reclamar à autoridade de proteção de dados do lugar onde vive ou trabalha, ou onde o fato ocorreu. Ficaríamos gratos se você nos desse antes a oportunidade de ajudar.

11.\tClientes na Califórnia
Se você vive na Califórnia, tem o direito de saber quais informações pessoais coletamos, usamos e divulgamos, de obter a correção ou a exclusão delas e de não receber tratamento pior por exercer esses direitos. As seções 2 e 4 listam essas informações e quem as recebe. Nos termos da lei da Califórnia, elas consistem em identificadores, informações sobre o seu uso de um aplicativo e, se você usar as funções correspondentes, dados de geolocalização e fotos das suas orelhas. Nós não as vendemos nem as compartilhamos para publicidade entre serviços diferentes. Você, ou uma pessoa autorizada por você, pode enviar solicitações ao contato da seção 9.

12.\tDisposições gerais
Podemos alterar esta política quando o Aplicativo ou a lei mudar. O Aplicativo exibe a nova versão na próxima vez que você o iniciar e pergunta novamente sobre o compartilhamento de dados. Você pode ler a versão atual a qualquer momento em “Política de privacidade”, no menu do Aplicativo. Quando a lei exige o seu consentimento, nós o pedimos antes de usar para uma nova finalidade dados que já recebemos. Se a lei do seu país lhe der outros direitos, esta política não os limita.`;
