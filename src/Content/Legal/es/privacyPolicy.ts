/*
 * Builds the Spanish privacy policy as a single string, taking the maker's name and support
 * address from the same object as the English one. The placeholders are resolved when the module
 * loads, so importing code receives plain text with nothing left to fill in. Its twelve sections
 * follow the English policy in order and content, which lets the two be compared section by
 * section when either is edited. The layout differs in one respect: numbers are followed by a tab
 * here and by a space there.
 */
import { maker } from '../maker';

/**
 * Each \t becomes a real tab after a section number such as "1." or an item number such as "(1)",
 * while the "•" points use an ordinary space. Code that looks for headings therefore has to accept
 * both forms: a search for "1. " with a space finds the first English heading but not this one,
 * which reads "1.", tab, "Ámbito de esta política". Writing the tab as an escape keeps it visible
 * in the source and out of reach of editors that turn tabs into spaces.
 */
export const privacyPolicy = `Política de privacidad

${maker.name} (“nosotros”) respeta su privacidad. Esta política explica qué datos trata la aplicación “Norvek | Quellin” (la “Aplicación”), por qué lo hace y qué opciones tiene usted.

1.\tÁmbito de esta política
Esta política se aplica a la Aplicación en Android e iOS. No se aplica a nuestros sitios web ni a las aplicaciones y servicios de otras empresas que abra desde la Aplicación, que tienen sus propias políticas. Norvek es responsable del tratamiento de datos que describe esta política, salvo que se nombre a otra empresa.

2.\tDatos recopilados y fines de su uso
No necesita una cuenta, y la Aplicación no le pide su nombre ni sus datos de contacto. Trata tres tipos de datos.
(1)\tInformación sobre su teléfono
Sistema operativo y su versión, código de idioma, país o región y zona horaria. La Aplicación los usa para mostrarse en su idioma y ofrecerle lo que está disponible en su país. Si ha aceptado compartir datos, también los usamos para saber en qué teléfonos hay que mejorar la Aplicación.
(2)\tUbicación actual
Si activa Localizador producto, la Aplicación registra dónde está su teléfono cuando su producto se conecta, se desconecta, queda fuera de rango o regresa, también mientras se ejecuta en segundo plano. Así puede volver a encontrar el producto. Los registros permanecen en su teléfono y no se nos envían. Las versiones antiguas de Android también le piden que permita el acceso a su ubicación para que la Aplicación pueda buscar dispositivos Bluetooth. La Aplicación no registra su ubicación con ese fin.
(3)\tUso de las funciones de la Aplicación
Si ha aceptado compartir datos, recibimos estadísticas de uso: el modelo de su producto, las funciones y los ajustes que utiliza, como la cancelación de ruido, el ecualizador y los temporizadores, y las palabras que busca en las preguntas frecuentes. Las usamos para ver qué funciones son útiles y cuáles son difíciles de usar, y para mejorar nuestras aplicaciones y productos. Con ellas no recopilamos nombres, datos de contacto, ubicaciones, fotos ni grabaciones. No introduzca datos de ese tipo en la búsqueda de las preguntas frecuentes.

3.\tBase jurídica
Solo recopilamos estadísticas de uso con su consentimiento. La Aplicación usa su ubicación, la cámara y el micrófono solo para las funciones que usted elija y solo después de que lo haya permitido en su teléfono. La cámara sirve para fotografiar sus orejas y leer ajustes del ecualizador de un código 2D, y el micrófono, para comprobar cómo se le oye en las llamadas. Tratamos otros datos cuando la Aplicación no podría ofrecer sin ellos la función que ha solicitado o cuando la ley lo exige. Si deniega o retira su consentimiento para compartir datos, seguirá disponiendo de todas las funciones de la Aplicación.

4.\tComunicación de datos a terceros
No vendemos sus datos. Solo llegan a otros en estos casos:
• Un proveedor de servicios de análisis almacena y evalúa por nosotros las estadísticas de uso. Asigna un identificador aleatorio a cada instalación de la Aplicación.
• Si mide sus orejas para 360 Reality Audio, las fotos de sus orejas y su código de país se envían al servidor de Rudi, que calcula sus datos de medición. Nosotros no almacenamos, analizamos ni usamos las fotos. Rudi las trata de acuerdo con sus propias condiciones.
• Si después optimiza una aplicación de música, sus datos de medición se depositan en el servidor para que esa aplicación los recoja, con un identificador calculado a partir de la dirección Bluetooth de su producto. La aplicación de música no recibe ninguna foto.
• Cuando consulta una ubicación guardada en un mapa, el servicio de mapas recibe esa ubicación. El mapa de Google comunica además a Google su uso y sus fallos, con datos del teléfono, sea cual sea su elección en “Compartir datos”.
• Cuando la Aplicación lee un código 2D o busca su rostro, un software de Google evalúa las imágenes en su teléfono. En los iPhone comunica a Google cómo se utiliza y cómo funciona, con un identificador aleatorio y datos del teléfono, sea cual sea su elección en “Compartir datos”. No envía imágenes.
• Cuando la Aplicación descarga actualizaciones u otro contenido, el servidor recibe su dirección IP, como en cualquier conexión a internet.
• Revelamos datos cuando la ley nos obliga a ello.
Las empresas aquí mencionadas pueden tratar datos fuera de su país. Cuando la ley lo exige, protegemos esas transferencias mediante contratos adecuados.

5.\tSeguridad
La Aplicación envía los datos mediante conexiones cifradas. Los datos de su teléfono están protegidos por las funciones de seguridad del propio teléfono, por lo que le recomendamos usar un bloqueo de pantalla. Solo tienen acceso a las estadísticas de uso quienes las necesitan para su trabajo. Si, pese a estas medidas, terceros llegaran a conocer datos que conservamos sobre usted, se lo comunicaremos a usted y a las autoridades como exige la ley.

6.\tPlazo de conservación
Conservamos las estadísticas de uso solo mientras lo requieran los fines de la sección 2 y después las eliminamos o las anonimizamos por completo. Las ubicaciones y los ajustes guardados permanecen en su teléfono hasta que se sustituyen o usted elimina la Aplicación. Las fotos de sus orejas se eliminan de su teléfono la próxima vez que se inicia la Aplicación. Los datos de medición permanecen en el servidor hasta que los sustituye una medición posterior o usted nos pide que se eliminen. Una grabación hecha en la Prueba de llamada nunca sale de su teléfono y queda sustituida por la siguiente.

7.\tMenores
La Aplicación no está dirigida a niños. Si tiene menos de 16 años o no ha alcanzado la edad a la que puede dar su consentimiento en su país, pida a su padre, madre o tutor que decida por usted si se comparten datos. Si sabemos que hemos recibido datos de un menor sin el consentimiento necesario, los eliminamos.

8.\tSus derechos
Puede retirar su consentimiento en cualquier momento en “Compartir datos”, en el menú de la Aplicación, y desactivar el registro de ubicaciones en “Localizador producto”. Según la ley que se le aplique, también puede pedirnos acceso a sus datos, su rectificación, supresión o portabilidad a otro proveedor, o la limitación de su uso, y puede oponerse a su uso. Como las estadísticas de uso no indican quién es usted, es posible que necesitemos más información para encontrar las suyas. Respondemos a las solicitudes gratuitamente y en el plazo de un mes, salvo que la ley conceda más tiempo para una solicitud compleja.

9.\tContacto
Si tiene preguntas sobre esta política o desea ejercer sus derechos, póngase en contacto con nosotros a través de nuestro sitio web de asistencia:
${maker.supportSite}

10.\tAutoridades de protección de datos
Si considera que tratamos sus datos de forma ilícita, puede reclamar ante la autoridad de protección de datos del lugar donde vive o trabaja, o donde ocurrieron los hechos. Le agradeceríamos que antes nos diera la oportunidad de ayudarle.

11.\tClientes de California
Si vive en California, tiene derecho a saber qué información personal recopilamos, usamos y revelamos, a que se corrija o elimine y a no recibir un trato peor por ejercer estos derechos. Las secciones 2 y 4 enumeran esa información y sus destinatarios. En los términos de la ley de California, consiste en identificadores, información sobre su uso de una aplicación y, si usa las funciones correspondientes, datos de geolocalización y fotos de sus orejas. No la vendemos ni la compartimos para publicidad entre distintos servicios. Usted, o una persona a la que autorice, puede enviar solicitudes al contacto de la sección 9.

12.\tDisposiciones generales
Podemos modificar esta política cuando cambien la Aplicación o la ley. La Aplicación le muestra la nueva versión la próxima vez que la inicie y vuelve a preguntarle si desea compartir datos. Puede leer la versión vigente en cualquier momento en “Política de privacidad”, en el menú de la Aplicación. Cuando la ley exige su consentimiento, se lo pedimos antes de usar para un nuevo fin datos que ya hemos recibido. Si la ley de su país le reconoce más derechos, esta política no los limita.`;
