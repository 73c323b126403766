/**
 * Holds the Portuguese warnings about a firmware update as one ready string, a title followed by
 * seven points that each start with "・". Line breaks are kept as typed, so the first point runs
 * over two lines, with the Android time of 30 minutes on one and the iPhone time of 90 on the
 * next. Nothing is interpolated, so changed limits must be edited in the text itself.
 */
export const fwUpdateCaution = `Atenção
・A atualização pode demorar até 30 minutos em um celular Android
e até 90 minutos em um iPhone.
・Carregue bem o produto e o celular antes de começar. A atualização não começa enquanto a bateria do produto está baixa.
・Mantenha o produto perto do celular e este aplicativo aberto na tela até a atualização terminar.
・Não desligue o produto, o celular nem o Bluetooth dele durante a atualização. Só coloque os fones de ouvido no estojo de carregamento, ou os retire dele, quando o aplicativo pedir.
・Não reproduza música, não faça chamadas nem use outros dispositivos Bluetooth durante a atualização. O som do produto pode parar por algum tempo.
・Se a atualização for interrompida, o produto pode não funcionar corretamente até você repeti-la. Nesse caso, siga as instruções do aplicativo.
・Algumas configurações do produto podem voltar ao padrão. Depois que a atualização terminar, não será possível voltar ao firmware anterior.`;
