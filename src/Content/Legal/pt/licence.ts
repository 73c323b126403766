/**
 * Supplies the Portuguese end user licence as two separate strings, the twelve articles and a
 * sentence saying from when the contract applies. Neither takes values from elsewhere: the maker's
 * name is written out in the prose, so a change to a shared constant does not reach it. Articles
 * and clauses are numbered by hand and cite one another: article 10 names 4, 5, 6, 11 and 12 as
 * surviving the end of the contract, and clause 6 of article 6 limits clause 5. Renumbering
 * therefore changes legal meaning unless those citations follow. Quoted labels such as “Concordar”
 * and “Fale conosco” refer to on-screen wording.
 */
export const licence = `Contrato de Licença de Usuário Final do Software
Este Contrato de Licença de Usuário Final do Software (o “Contrato”) é celebrado entre você e a Norvek e estabelece os termos em que você pode usar o aplicativo “Norvek | Quellin”. Leia-o antes de usar o aplicativo. Se você não concordar com ele, não use o aplicativo e exclua-o do seu celular.

Artigo 1 (Definições)
Neste Contrato, os termos a seguir têm os seguintes significados.
(1) “Software” é o aplicativo “Norvek | Quellin” para smartphones, com os textos, imagens, sons e dados nele contidos ou baixados por meio dele, e todas as versões posteriores fornecidas pela Norvek.
(2) “Produto” é um fone intra-auricular, headphone, fone com arco de pescoço ou caixa de som da marca Norvek compatível com o Software.
(3) “Firmware” é o software integrado a um Produto que o faz funcionar, com sua orientação por voz e todas as versões posteriores fornecidas pela Norvek.
(4) “Serviços” são os serviços on-line usados pelo Software, sejam operados pela Norvek ou por outra empresa.

Artigo 2 (Aplicação)
1. Este Contrato se aplica a todo uso do Software. Você o aceita ao tocar em “Concordar” quando o Software o exibe.
2. Enquanto você cumprir este Contrato, a Norvek lhe concede, gratuitamente, o direito não exclusivo e intransferível de instalar o Software em smartphones de sua propriedade ou sob seu controle e de usá-lo neles com seus Produtos para fins pessoais.
3. A Norvek lhe concede o mesmo direito de uso sobre o Firmware, mas somente no Produto para o qual ele foi feito. Ao contrário do direito de usar o Software, esse direito acompanha o Produto: se você passar o Produto a outra pessoa, o direito também passa a ela.
4. Este Contrato também se aplica quando você usa o Software com um Produto de outra pessoa. Só altere as configurações desse Produto com a concordância dela.
5. Algumas funções precisam de acesso a partes do seu smartphone, como Bluetooth, localização, câmera, microfone ou notificações. Você decide no seu smartphone se permite esse acesso. Sem ele, as funções correspondentes não funcionam.
6. Se você for menor de idade segundo a lei do lugar onde vive, só poderá usar o Software com o consentimento de um dos pais ou do responsável legal.
7. A Norvek fornece este Contrato em vários idiomas. Vale para você a versão que o Software exibiu quando você concordou.

Artigo 3 (Alteração)
1. A Norvek pode alterar este Contrato quando a lei, o Software ou os Serviços mudarem, ou quando houver outro motivo justo.
2. A Norvek publica o Contrato alterado com uma nova versão do Software, que o exibe na próxima vez que você o iniciar. O Contrato alterado passa a valer para você assim que você concordar com ele.
3. Se você não concordar com um Contrato alterado, não poderá continuar usando o Software. As funções do seu Produto que não dependem do Software não são afetadas.

Artigo 4 (Restrições de uso)
1. Você não pode praticar nenhum dos atos a seguir, exceto quando a lei lhe der um direito a isso que não possa ser afastado por contrato.
(1) Copiar, alterar ou adaptar o Software ou o Firmware além do que este Contrato permite.
(2) Descompilar ou desmontar o Software ou o Firmware, ou tentar obter seu código-fonte de qualquer outra forma.
(3) Vender, alugar, emprestar, sublicenciar ou distribuir o Software ou o Firmware, ou disponibilizá-los a terceiros por uma rede.
(4) Remover ou alterar avisos de direitos autorais, marcas ou outras indicações de titularidade do Software ou do Firmware.
(5) Instalar Firmware alterado em um Produto, burlar medidas de segurança ou perturbar o funcionamento dos Serviços.
(6) Usar o Software de modo que infrinja a lei ou viole direitos de terceiros, por exemplo, acompanhando a localização de outra pessoa, gravando-a ou fotografando-a sem o consentimento dela.
2. Use o Software e seu Produto com cuidado consigo e com o que está ao seu redor. Não opere o Software enquanto dirige ou pedala. Não dependa das funções de som ambiente de um Produto para ouvir o trânsito, alertas ou avisos. Ouvir em volume alto por muito tempo pode prejudicar sua audição, inclusive quando você aumenta o volume pelo equalizador.

Artigo 5 (Propriedade intelectual)
1. O Software e o Firmware são licenciados a você, e não vendidos. Todos os direitos autorais, patentes, marcas e demais direitos sobre eles pertencem à Norvek ou a seus licenciantes, e você não recebe outros direitos além dos indicados neste Contrato.
2. As paisagens sonoras e os demais sons que você reproduz ou baixa pelo Software são para você mesmo ouvir. Você não pode gravá-los, publicá-los, executá-los publicamente nem usá-los em obras próprias.
3. Este Contrato não lhe dá o direito de usar nomes, logotipos ou marcas da Norvek ou de terceiros.
4. Se você enviar à Norvek sugestões sobre o Software ou um Produto, a Norvek poderá usá-las sem restrições e sem remuneração.
5. Algumas partes do Software e do Firmware são fornecidas por terceiros sob licenças próprias, inclusive licenças de código aberto. Essas licenças se aplicam a tais partes e prevalecem sobre este Contrato.

Artigo 6 (Ausência de garantia e limitação de responsabilidade)
1. O Software, o Firmware fornecido por meio dele e os Serviços da Norvek são fornecidos gratuitamente e no estado em que se encontram. Na medida permitida por lei, a Norvek não garante que estejam livres de defeitos, sejam adequados a uma finalidade específica ou estejam sempre disponíveis. A garantia que você recebeu com seu Produto permanece inalterada.
2. As funções que você pode usar dependem do seu Produto, do Firmware dele, do seu smartphone, do sistema operacional e do país em que você está. A Norvek não garante que o Software funcione com todos os smartphones ou junto com todos os outros aplicativos.
3. Os lugares que o Software mostra para um Produto são aqueles em que seu smartphone estava quando os registrou e podem estar imprecisos ou ausentes. O alerta de Produto esquecido pode chegar atrasado, chegar sem motivo ou não chegar. A Norvek não garante que você encontrará um Produto com a ajuda do Software.
4. A Norvek não é responsável pelos serviços, aplicativos e sites de outras empresas que você acessa pelo Software, como mapas, serviços de música e assistentes de voz. A eles se aplicam os termos dessas empresas.
5. Se a Norvek lhe causar um dano relacionado ao Software, ao Firmware ou aos Serviços por culpa que não seja grave, responderá apenas pelo dano direto que normalmente decorre disso e apenas até o preço que você pagou pelo Produto em questão. Nesse caso, ela não responde por lucros cessantes, perda de dados ou danos decorrentes de circunstâncias especiais.
6. A cláusula 5 não se aplica a danos que a Norvek cause por dolo ou culpa grave, nem a morte ou lesão corporal. Nada neste Contrato exclui ou limita uma responsabilidade que a lei não permita excluir ou limitar. Se você for consumidor, seus direitos previstos em lei permanecem inalterados.

Artigo 7 (Conexão com a internet)
1. Algumas funções do Software precisam de conexão com a internet, entre elas as atualizações de firmware, o download de paisagens sonoras, os mapas, os manuais e a medição das suas orelhas para o 360 Reality Audio. Você providencia a conexão e arca com o custo dela. Os downloads podem ser grandes e os dados móveis podem ser caros, sobretudo no exterior; por isso, a Norvek recomenda o Wi-Fi.
2. As fotos para a medição das suas orelhas são processadas por um Serviço de outra empresa, ao qual se aplicam os termos dela. Se você não quiser isso, não use a medição. Todas as outras funções operam sem ela.
3. A Norvek pode alterar, interromper ou encerrar um Serviço, por exemplo, para manutenção ou quando a empresa que o fornece o encerrar. Quando isso for planejado e afetar você de forma perceptível, a Norvek avisará com antecedência no Software ou em seu site.
4. O tratamento de dados pessoais está descrito na Política de privacidade, que você pode ler no Software a qualquer momento.

Artigo 8 (Atualizações do Software)
1. A Norvek pode fornecer novas versões do Software pela loja de aplicativos em que você o obteve, para corrigir falhas, melhorar a segurança ou adicionar, alterar ou remover funções. Dependendo das configurações do seu smartphone, elas são instaladas automaticamente. A Norvek não é obrigada a fornecer novas versões, exceto quando a lei exigir.
2. Versões antigas do Software podem deixar de funcionar com Produtos, Firmware, sistemas operacionais ou Serviços mais recentes. Uma versão mais recente do Software, por sua vez, pode exigir uma versão mais recente do sistema operacional. Mantenha ambos atualizados.
3. A Norvek não é obrigada a dar suporte ilimitado a todos os Produtos e a todas as versões de um sistema operacional. Quando o suporte a um Produto estiver para terminar, o Software avisará você com antecedência. Depois disso, você poderá continuar usando o Software com esse Produto, mas a Norvek não garante que ele funcione.

Artigo 9 (Atualizações do Firmware)
1. O Software verifica se existe um Firmware mais recente para o Produto conectado e o oferece a você. Você decide se e quando o instala. No entanto, algumas funções do Software, ou o Software como um todo, podem não funcionar com um Produto até que o Firmware dele seja atualizado.
2. Antes de uma atualização, leia os cuidados que o Software exibe e siga-os até o fim da atualização. Uma atualização interrompida pode deixar um Produto sem funcionar até que ela seja repetida ou o Produto seja consertado. Se isso acontecer porque os cuidados não foram seguidos, a garantia do seu Produto poderá não cobrir o conserto.
3. Uma atualização pode mudar as funções, o som ou as configurações de um Produto e não pode ser desfeita. A Norvek recomenda anotar antes as configurações que são importantes para você.
4. Instale somente o Firmware que o Software oferece para o seu Produto. Se um Produto não funcionar corretamente após uma atualização, siga as etapas da FAQ ou do manual do usuário. Se elas não ajudarem, entre em contato com a Norvek em “Fale conosco”, no menu do Software.

Artigo 10 (Medidas em caso de violação)
1. Se você violar gravemente este Contrato, em especial o artigo 4, ou não sanar uma violação em prazo razoável após a solicitação da Norvek, a Norvek poderá encerrar este Contrato e o seu direito de usar o Software. Enquanto a violação continuar, a Norvek também poderá bloquear seu acesso aos Serviços dela. O direito dela de pedir indenização por danos permanece inalterado.
2. Você pode encerrar este Contrato a qualquer momento, excluindo o Software de todos os seus smartphones. Você também deve excluí-lo quando a Norvek encerrar este Contrato. As configurações e os registros que o Software guarda no seu smartphone são perdidos quando você o exclui.
3. Após o fim deste Contrato, você pode continuar usando o Firmware instalado no seu Produto. Os artigos 4, 5, 6, 11 e 12 continuam valendo.

Artigo 11 (Independência das disposições)
Se uma disposição deste Contrato for inválida ou inexequível, no todo ou em parte, as demais permanecerão em vigor. A disposição em questão será então substituída pelo que a lei prevê.

Artigo 12 (Lei aplicável e foro)
1. Este Contrato é regido pelas leis do Japão. Não se aplica a Convenção das Nações Unidas sobre Contratos de Compra e Venda Internacional de Mercadorias.
2. Se você não estiver satisfeito com o Software, entre em contato primeiro com a Norvek em “Fale conosco”, no menu do Software, para que se encontre uma solução sem recorrer à Justiça.
3. O Tribunal Distrital de Tóquio tem competência exclusiva, em primeira instância, para os litígios decorrentes deste Contrato.
4. Se você for consumidor, este artigo não lhe retira a proteção das normas imperativas do país onde você vive nem o direito de propor ações e de se defender perante os tribunais competentes nele.`;

/**
 * Kept apart from the licence text, which names no starting day of its own, so code that shows the
 * contract has to place this sentence itself. It is a complete Portuguese sentence and not a date
 * value: it can be displayed as it is, but comparing or sorting by it would only compare
 * characters. When the contract takes effect on another day, the day, month name and year are all
 * changed by hand inside the sentence.
 */
export const licenceDate = 'Este Contrato vigora a partir de 26 de dezembro de 2026.';
