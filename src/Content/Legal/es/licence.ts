/**
 * Provides the Spanish end user licence for the app as two constants: the full contract text and a
 * separate sentence saying from when it applies. Nothing is imported or interpolated, so the
 * maker's name is written out throughout and a change to the shared maker object has no effect
 * here. The contract leans on other texts in the app: article 7 refers to the privacy policy for
 * personal data, and article 9 requires the user to follow the precautions shown before a firmware
 * update.
 */
export const licence = `Contrato de licencia de usuario final del software
Este Contrato de licencia de usuario final del software (el “Contrato”) se celebra entre usted y Norvek y establece las condiciones en las que puede usar la aplicación “Norvek | Quellin”. Léalo antes de usar la aplicación. Si no lo acepta, no use la aplicación y elimínela de su teléfono.

Artículo 1 (Definiciones)
En este Contrato, los siguientes términos tienen el significado que se indica.
(1) “Software” es la aplicación “Norvek | Quellin” para smartphones, con los textos, imágenes, sonidos y datos que contiene o que se descargan a través de ella, y todas las versiones posteriores que Norvek proporcione.
(2) “Producto” es un auricular intraural, de diadema o de cuello, o un altavoz, de la marca Norvek compatible con el Software.
(3) “Firmware” es el software integrado en un Producto que lo hace funcionar, con su guía de voz y todas las versiones posteriores que Norvek proporcione.
(4) “Servicios” son los servicios en línea que utiliza el Software, ya los preste Norvek u otra empresa.

Artículo 2 (Ámbito de aplicación)
1. Este Contrato se aplica a todo uso del Software. Usted lo acepta al tocar “Aceptar” cuando el Software se lo muestra.
2. Mientras cumpla este Contrato, Norvek le concede gratuitamente un derecho no exclusivo e intransferible a instalar el Software en smartphones de su propiedad o bajo su control y a usarlo en ellos con sus Productos para fines personales.
3. Norvek le concede el mismo derecho de uso sobre el Firmware, pero solo en el Producto para el que se creó. A diferencia del derecho a usar el Software, este va unido al Producto: si transmite el Producto a otra persona, el derecho pasa también a ella.
4. Este Contrato se aplica también cuando usa el Software con un Producto de otra persona. Cambie los ajustes de ese Producto solo con su consentimiento.
5. Algunas funciones necesitan acceder a partes de su smartphone, como Bluetooth, la ubicación, la cámara, el micrófono o las notificaciones. Usted decide en su smartphone si lo permite. Sin ese acceso, las funciones afectadas no funcionan.
6. Si es menor de edad según la ley de su lugar de residencia, solo puede usar el Software con el consentimiento de su padre, madre o tutor.
7. Norvek ofrece este Contrato en varios idiomas. Se le aplica la versión que el Software le mostró cuando lo aceptó.

Artículo 3 (Modificación)
1. Norvek puede modificar este Contrato cuando cambien la ley, el Software o los Servicios, o cuando exista otro motivo justificado.
2. Norvek publica el Contrato modificado con una nueva versión del Software, que se lo muestra la próxima vez que lo inicie. El Contrato modificado se le aplica desde que lo acepta.
3. Si no acepta un Contrato modificado, no podrá seguir usando el Software. Esto no afecta a las funciones de su Producto que no necesitan el Software.

Artículo 4 (Restricciones de uso)
1. No puede hacer nada de lo siguiente, salvo que la ley le reconozca un derecho a ello que no pueda excluirse por contrato.
(1) Copiar, modificar o adaptar el Software o el Firmware más allá de lo que permite este Contrato.
(2) Descompilar o desensamblar el Software o el Firmware, o intentar obtener su código fuente de cualquier otro modo.
(3) Vender, alquilar, prestar, sublicenciar o distribuir el Software o el Firmware, o ponerlos a disposición de otros a través de una red.
(4) Eliminar o alterar avisos de derechos de autor, marcas u otras indicaciones de titularidad del Software o del Firmware.
(5) Instalar Firmware alterado en un Producto, eludir medidas de seguridad o perturbar el funcionamiento de los Servicios.
(6) Usar el Software de un modo que infrinja la ley o vulnere derechos ajenos, por ejemplo, para seguir la ubicación de otra persona, grabarla o fotografiarla sin su consentimiento.
2. Use el Software y su Producto prestando atención a su seguridad y a su entorno. No maneje el Software mientras conduce o va en bicicleta. No confíe en las funciones de sonido ambiental de un Producto para oír el tráfico, advertencias o anuncios. Escuchar a un volumen alto durante mucho tiempo puede dañar su audición, también si ha subido el volumen con el ecualizador.

Artículo 5 (Propiedad intelectual e industrial)
1. El Software y el Firmware se le conceden bajo licencia, no se le venden. Todos los derechos de autor, patentes, marcas y demás derechos sobre ellos pertenecen a Norvek o a sus licenciantes, y usted no recibe más derechos que los indicados en este Contrato.
2. Los paisajes sonoros y demás sonidos que reproduce o descarga mediante el Software son para su propia escucha. No puede grabarlos, publicarlos, comunicarlos públicamente ni usarlos en obras propias.
3. Este Contrato no le otorga ningún derecho a usar los nombres, logotipos o marcas de Norvek ni de terceros.
4. Si envía a Norvek sugerencias sobre el Software o un Producto, Norvek puede usarlas sin restricciones y sin remuneración.
5. Algunas partes del Software y del Firmware las proporcionan terceros con sus propias licencias, incluidas licencias de código abierto. Esas licencias se aplican a dichas partes y prevalecen sobre este Contrato.

Artículo 6 (Exclusión de garantías y limitación de responsabilidad)
1. El Software, el Firmware suministrado a través de él y los Servicios de Norvek se ofrecen gratuitamente y tal cual. En la medida en que la ley lo permita, Norvek no garantiza que estén libres de defectos, que sean aptos para un fin concreto ni que estén siempre disponibles. La garantía que recibió con su Producto se mantiene sin cambios.
2. Las funciones que puede usar dependen de su Producto, su Firmware, su smartphone, su sistema operativo y el país en el que se encuentre. Norvek no garantiza que el Software funcione con todos los smartphones ni junto con cualquier otra aplicación.
3. Los lugares que el Software muestra para un Producto son aquellos en los que estaba su smartphone al registrarlos, y pueden ser inexactos o faltar. La alerta por un Producto olvidado puede llegar tarde, llegar sin motivo o no llegar. Norvek no garantiza que vaya a encontrar un Producto con ayuda del Software.
4. Norvek no es responsable de los servicios, aplicaciones y sitios web de otras empresas a los que accede mediante el Software, como mapas, servicios de música y asistentes de voz. Se les aplican las condiciones de esas empresas.
5. Si Norvek le causa un daño en relación con el Software, el Firmware o los Servicios por negligencia no grave, solo responde del daño directo que normalmente se derive de ella y solo hasta el precio que pagó por el Producto afectado. En tal caso no responde del lucro cesante, de la pérdida de datos ni de los daños debidos a circunstancias especiales.
6. El apartado 5 no se aplica a los daños que Norvek cause con dolo o negligencia grave, ni en caso de muerte o lesiones. Nada en este Contrato excluye ni limita una responsabilidad que la ley no permita excluir o limitar. Si es usted consumidor, sus derechos legales no se ven afectados.

Artículo 7 (Conexión a internet)
1. Algunas funciones del Software necesitan conexión a internet, entre ellas las actualizaciones de firmware, la descarga de paisajes sonoros, los mapas, los manuales y la medición de sus orejas para 360 Reality Audio. Usted aporta la conexión y asume su coste. Las descargas pueden ser grandes y los datos móviles caros, sobre todo en el extranjero, por lo que Norvek recomienda usar wifi.
2. Las fotos para la medición de sus orejas las trata un Servicio de otra empresa, al que se aplican las condiciones de esta. Si no lo desea, no use la medición. Todas las demás funciones operan sin ella.
3. Norvek puede cambiar, interrumpir o finalizar un Servicio, por ejemplo, por mantenimiento o cuando lo finalice la empresa que lo presta. Si está previsto y le afecta de forma apreciable, Norvek lo avisará con antelación suficiente en el Software o en su sitio web.
4. El tratamiento de los datos personales se describe en la Política de privacidad, que puede leer en el Software en cualquier momento.

Artículo 8 (Actualizaciones del Software)
1. Norvek puede ofrecer nuevas versiones del Software a través de la tienda de aplicaciones en la que lo obtuvo para corregir fallos, mejorar la seguridad o añadir, cambiar o retirar funciones. Según los ajustes de su smartphone, se instalan automáticamente. Norvek no está obligada a ofrecer nuevas versiones, salvo que la ley lo exija.
2. Las versiones antiguas del Software pueden dejar de funcionar con Productos, Firmware, sistemas operativos o Servicios más recientes. A su vez, una versión nueva del Software puede necesitar una versión más reciente del sistema operativo. Mantenga ambos actualizados.
3. Norvek no está obligada a mantener indefinidamente la compatibilidad con todos los Productos y versiones de un sistema operativo. Cuando vaya a finalizar la compatibilidad con un Producto, el Software se lo comunicará con antelación. Después podrá seguir usando el Software con ese Producto, pero Norvek no garantiza que funcione.

Artículo 9 (Actualizaciones del Firmware)
1. El Software comprueba si existe un Firmware más reciente para el Producto conectado y se lo ofrece. Usted decide si lo instala y cuándo. No obstante, es posible que algunas funciones del Software, o el Software en su conjunto, no puedan usarse con un Producto hasta que se actualice su Firmware.
2. Antes de una actualización, lea las precauciones que muestra el Software y sígalas hasta que termine. Una actualización interrumpida puede dejar un Producto inservible hasta que se repita la actualización o se repare el Producto. Si esto ocurre por no haber seguido las precauciones, es posible que la garantía de su Producto no cubra la reparación.
3. Una actualización puede cambiar las funciones, el sonido o los ajustes de un Producto y no se puede deshacer. Norvek le recomienda anotar antes los ajustes que le importen.
4. Instale únicamente el Firmware que el Software ofrezca para su Producto. Si un Producto no funciona correctamente tras una actualización, siga los pasos de las Preguntas frecuentes o del manual de usuario. Si no le sirven, póngase en contacto con Norvek mediante “Consultas” en el menú del Software.

Artículo 10 (Medidas en caso de incumplimiento)
1. Si incumple gravemente este Contrato, en particular el artículo 4, o no subsana un incumplimiento en un plazo razonable después de que Norvek se lo pida, Norvek puede poner fin a este Contrato y a su derecho a usar el Software. Mientras dure el incumplimiento, Norvek puede además bloquear su acceso a los Servicios que presta. Su derecho a reclamar daños y perjuicios no se ve afectado.
2. Usted puede poner fin a este Contrato en cualquier momento eliminando el Software de todos sus smartphones. También debe eliminarlo si Norvek ha puesto fin a este Contrato. Los ajustes y registros que el Software guarda en su smartphone se pierden al eliminarlo.
3. Una vez finalizado este Contrato, puede seguir usando el Firmware instalado en su Producto. Los artículos 4, 5, 6, 11 y 12 siguen aplicándose.

Artículo 11 (Nulidad parcial)
Si una disposición de este Contrato es nula o inexigible, en todo o en parte, las demás siguen en vigor. La disposición afectada se sustituye entonces por lo que establezca la ley.

Artículo 12 (Ley aplicable y jurisdicción)
1. Este Contrato se rige por las leyes de Japón. No se aplica la Convención de las Naciones Unidas sobre los Contratos de Compraventa Internacional de Mercaderías.
2. Si no está satisfecho con el Software, póngase primero en contacto con Norvek mediante “Consultas” en el menú del Software para buscar una solución sin acudir a los tribunales.
3. El Tribunal de Distrito de Tokio tiene competencia exclusiva en primera instancia sobre los litigios derivados de este Contrato.
4. Si es usted consumidor, este artículo no le priva de la protección de las normas imperativas de su país de residencia ni del derecho a demandar y defenderse ante los tribunales competentes en él.`;

/**
 * The contract text itself states no calendar date, so this sentence has to be updated by hand
 * when a new wording takes effect. It is a finished Spanish sentence and not a date value: it is
 * meant for display, and comparing it with another such string would not tell which is later. It
 * also does not replace acceptance, since articles 2 and 3 make the contract apply to a user once
 * that user accepts it.
 */
export const licenceDate = 'Este Contrato se aplica a partir del 26 de diciembre de 2026.';
