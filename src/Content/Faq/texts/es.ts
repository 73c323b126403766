/*
 * Holds the Spanish wording of a help section on Bluetooth headphones, earbuds and speakers, as
 * one constant object of plain strings grouped by topic. Nothing is computed here: a topic pairs a
 * question with answer fragments, many of them specific to a kind of product or phone, so the
 * fragments are alternatives or additions and not one continuous text. Names in braces, such as
 * {model} or {system:FU_CU_04}, sit in ordinary quoted strings and leave this module unreplaced,
 * so whatever displays the texts has to fill them in. Line breaks, step numbers and bullets are
 * part of the strings themselves.
 */
import type { FaqTexts } from '../FaqTexts';

/**
 * Five topics reuse this sentence through shorthand properties: playback, calls, assistant,
 * ambience and quickHearThrough. Rewording it changes all five answers at once, so it has to stay
 * general enough to fit music, calls, the voice assistant and the listening modes alike. It must
 * be declared above the object, because the object literal reads it while the module loads, and a
 * const read before its declaration throws. The braces are literal characters here, not template
 * interpolation, so {system:keyGuide} has to be kept exactly as spelled when the sentence is
 * edited.
 */
const guide = 'Con el producto conectado, “{system:keyGuide}” muestra qué hace cada tecla.';

/**
 * The annotation makes the compiler reject a missing or misspelled key, but it can't look inside
 * strings, so a mistyped placeholder or a wrong step number still compiles. Numbering runs across
 * fields: notListed.steps ends at step 3, and both earbuds and others begin with 4, so adding a
 * step there means renumbering both. In the same way, reset.pairAgain starts at 2 because earbuds
 * and others each supply step 1. Some values, such as codecs.inCase, consist of a placeholder
 * alone, so their wording can't be changed here. A leading "* " marks a side note, "• " a list
 * item.
 */
export const es: FaqTexts = {
  notes: {
    since: '* Disponible a partir del firmware {since}.',
    customize:
      '* “{FU_CU_01}” se abre con el botón situado arriba a la derecha en la pantalla de inicio de la aplicación.',
  },
  pair: {
    question: '¿Cómo emparejo el producto con mi teléfono?',
    earbuds:
      '1. Saque los dos auriculares del estuche de carga. Quedan a la espera del emparejamiento mientras no se conecte otro dispositivo.',
    worn: '1. Con el producto apagado, mantenga pulsado el botón de función hasta que el indicador parpadee.',
    speaker:
      '1. Con el altavoz apagado, mantenga pulsado el botón de encendido hasta que el indicador parpadee.',
    select:
      '2. Abra los ajustes Bluetooth del teléfono y seleccione “{model}”.\n3. Abra esta aplicación. Encontrará el producto automáticamente.\n* Solo hay que emparejarlo una vez. Después, el producto se vuelve a conectar al encenderlo.',
  },
  power: {
    question: '¿Cómo enciendo y apago el producto?',
    earbuds:
      'Los auriculares se encienden al sacarlos del estuche de carga y se apagan al guardarlos en él.',
    worn: 'Mantenga pulsado el botón de función hasta que el indicador se ilumine. Para apagar el producto, vuelva a mantenerlo pulsado hasta que el indicador se apague.',
    speaker:
      'Mantenga pulsado el botón de encendido de la parte superior hasta que el indicador se ilumine. Para apagar el altavoz, vuelva a mantenerlo pulsado hasta que el indicador se apague.',
  },
  charge: {
    question: '¿Cómo cargo el producto?',
    earbuds:
      'Guarde los dos auriculares en el estuche de carga y cierre la tapa. Para cargar el estuche, conéctelo a una fuente de alimentación USB con el cable incluido.',
    others: 'Conecte el producto a una fuente de alimentación USB con el cable incluido.',
    dry: '* Asegúrese de que el puerto y el conector estén secos antes de conectarlos.',
  },
  playback: {
    question: '¿Cómo controlo la música y el volumen?',
    guide,
    earbuds:
      'Con la asignación de teclas predeterminada:\n• Reproducir o pausar: pulse una vez el botón R.\n• Pista siguiente: pulse dos veces el botón R.\n• Pista anterior: pulse tres veces el botón R.\n• Subir el volumen: pulse una vez el botón L.\n• Bajar el volumen: pulse dos veces el botón L.',
    others:
      '• Reproducir o pausar: pulse una vez el botón de función.\n• Volumen: pulse + o −.\n• Pista siguiente: mantenga pulsado +.\n• Pista anterior: mantenga pulsado −.',
    onCup:
      '* Los botones están en el borde trasero del auricular izquierdo. El de función es el redondo.',
    inRow: '* El botón de función es el que está entre + y −.',
  },
  notListed: {
    question: 'El producto no aparece en la lista Bluetooth del teléfono',
    steps:
      '1. Cargue el producto y colóquelo junto al teléfono.\n2. Desactive el Bluetooth de otros dispositivos con los que esté emparejado. Puede que alguno se haya conectado antes.\n3. Desactive y vuelva a activar el Bluetooth del teléfono.',
    earbuds:
      '4. Guarde los auriculares en el estuche de carga, sáquelos de nuevo y repita la búsqueda.',
    others:
      '4. Apague el producto, póngalo otra vez en modo de emparejamiento y repita la búsqueda.',
  },
  noSound: {
    question: 'El producto está conectado, pero no se oye nada',
    checks:
      '• Compruebe que “{model}” esté seleccionado como salida de audio del teléfono.\n• Suba el volumen en el teléfono y en el producto.\n• En Android, compruebe en los ajustes Bluetooth que el audio multimedia esté activado para el producto.',
    multipoint: '• Si hay un segundo dispositivo conectado, detenga en él la reproducción.',
    restart: 'Si el problema continúa, apague el producto y vuelva a encenderlo.',
  },
  calls: {
    question: '¿Cómo contesto y cuelgo las llamadas?',
    guide,
    byHolding:
      'Con la asignación de teclas predeterminada, mantenga pulsado el botón L para contestar. Vuelva a mantenerlo pulsado para colgar.',
    worn: 'Pulse una vez el botón de función para contestar. Púlselo de nuevo para colgar.',
    apps: '* Algunas aplicaciones de llamadas no responden a los botones. En ese caso, use la pantalla del teléfono.',
  },
  assistant: {
    question: '¿Cómo inicio el asistente de voz del teléfono?',
    guide,
    button: 'Con la asignación de teclas predeterminada, mantenga pulsado el botón R.',
    worn: 'Pulse dos veces el botón de función.',
    setUp:
      'Antes debe configurar en el teléfono el asistente, por ejemplo, Siri o el Asistente de Google.',
    alexa:
      'Si prefiere usar Alexa de Amazon, selecciónela en “{system:FU_CU_09}”. También necesita la aplicación Amazon Alexa.',
    android:
      'En Android, a partir del firmware {freeKeys}, también puede asignar el Asistente de Google a uno de los lados en “{system:FU_CU_09}”.',
  },
  parts: {
    question: '¿Dónde puedo conseguir piezas de repuesto?',
    answer:
      'Con el producto conectado, abra “{system:BU_05} > {FU_UT_06}”. La página de piezas de {model} se abrirá en el navegador.',
  },
  battery: {
    question: '¿Cómo consulto el nivel de batería?',
    home: 'Conecte el producto y abra esta aplicación. La pantalla de inicio muestra el nivel junto a la imagen del producto.',
    eachSide: 'Los auriculares L y R se muestran por separado.',
    chargingCase: 'También se muestra el nivel del estuche de carga.',
    rough: '* El nivel es aproximado y cambia por tramos.',
  },
  notCharging: {
    question: 'El producto no se carga o no se enciende',
    cable:
      '• Introduzca el conector USB hasta el fondo y pruebe con otro cable y otra fuente de alimentación.',
    earbuds:
      '• Limpie los contactos de los auriculares y del estuche con un bastoncillo seco y compruebe que ambos auriculares estén bien encajados.',
    empty:
      '• Tras mucho tiempo sin uso, puede que la batería tenga que cargarse un rato antes de que el producto responda.\n• Cárguelo a temperatura ambiente.\nSi el producto se calienta de forma anormal, desconecte el cable, deje de usarlo y póngase en contacto con nosotros.',
  },
  shortBattery: {
    question: 'La batería se agota enseguida',
    causes: 'La autonomía es menor en estos casos:\n• Con el volumen alto\n• En ambientes fríos',
    ambience: '• Mientras “{FU_CU_03}” no esté en “{OP_01_01}”',
    ldac: '• Mientras se usa el códec LDAC',
    age: 'Además, las baterías pierden capacidad con el tiempo. Si la autonomía sigue siendo muy corta tras una carga completa, póngase en contacto con nosotros.',
  },
  colour: {
    question: 'La aplicación muestra mi producto de otro color',
    answer:
      'El producto no comunica su color a la aplicación. Elíjalo en “{system:FU_CU_08} > {FU_CU_10}”. Solo cambia la imagen de la aplicación.',
  },
  appNotFound: {
    question: 'La aplicación no encuentra el producto',
    steps:
      '1. Compruebe que el producto esté conectado en los ajustes Bluetooth del teléfono y que reproduzca música.\n2. En los ajustes del teléfono, permita que esta aplicación use Bluetooth (“Dispositivos cercanos” en Android).\n3. Vuelva a la aplicación y toque “{BU_57}” si aparece.\n4. Si el problema continúa, elimine el producto de los ajustes Bluetooth y vuelva a emparejarlo.',
    secondApp:
      '* El producto solo se conecta a esta aplicación en un teléfono a la vez. Cierre la aplicación en el otro teléfono.',
  },
  permissions: {
    question: '¿Por qué me pide la aplicación la ubicación?',
    answer:
      '• Las versiones antiguas de Android solo permiten buscar productos Bluetooth a las aplicaciones con acceso a la ubicación.\n• “{FU_UT_13}” usa su ubicación para registrar dónde se conectó el producto por última vez. Puede dejar esta función desactivada.',
  },
  otherPhone: {
    question: '¿Cómo cambio a otro teléfono?',
    disconnect:
      '1. Abra “{FU_CU_01}” y toque “{BU_18}”. El producto se desconecta y pasa al modo de emparejamiento.',
    managed:
      '1. Desconecte el producto en los ajustes Bluetooth del teléfono actual y póngalo en modo de emparejamiento.',
    select:
      '2. Seleccione “{model}” en los ajustes Bluetooth del otro teléfono.\n* Si el producto vuelve a conectarse al primer teléfono, desactive en él el Bluetooth un momento.',
  },
  dropouts: {
    question: 'El sonido se entrecorta',
    checks:
      '• Lleve el teléfono cerca del producto, sin que se interpongan su cuerpo, paredes u objetos metálicos.\n• Aléjese de routers wifi y microondas. En estaciones y otros lugares concurridos también hay muchas interferencias.\n• Cierre las aplicaciones que no esté usando.',
    codec:
      '• Seleccione {stableCodec} en “{audio:FU_CU_02}”. Necesita menos ancho de banda que los códecs de alta calidad.',
    android: '• En Android, seleccione AAC en “{audio:FU_CU_02}”.',
    lowLatency: '• Desactive “{FU_CU_15}”.',
  },
  delay: {
    question: 'El sonido va con retraso en vídeos o juegos',
    cause:
      'El Bluetooth siempre retrasa un poco el sonido. La mayoría de las aplicaciones de vídeo lo compensan, pero los juegos y las emisiones en directo a menudo no pueden.',
    lowLatency: 'Para reducir el retraso, active “{audio:FU_CU_15}”.',
    withoutLdac: '* Este modo no se puede usar con LDAC. El códec cambia a AAC.',
    others:
      'Si el retraso es excesivo, cierre otras aplicaciones, reinicie el vídeo y vuelva a conectar el producto.',
  },
  quiet: {
    question: 'El sonido es demasiado bajo',
    checks:
      '• Suba el volumen en el teléfono, en la aplicación de música y en el producto.\n• Compruebe si el teléfono tiene un límite de volumen.',
    inEar: '• Retire la suciedad de las almohadillas y de las salidas de sonido.',
    balance: '• Si solo un lado suena bajo, revise “{audio:FU_CU_12}”.',
    speaker: '• Asegúrese de que nada cubra el altavoz.',
  },
  microphone: {
    question: 'Mi interlocutor no me oye bien',
    checks:
      '• Compruebe en la pantalla de llamada que “{model}” esté seleccionado y que el micrófono no esté silenciado.\n• Permita que la aplicación de llamadas use el micrófono.\n• Aparte el pelo y la ropa del producto y póngase de espaldas al viento.',
    corded: '• Deje que el mando cuelgue libremente por fuera de la ropa.',
  },
  computer: {
    question: '¿Puedo usar el producto con un ordenador?',
    answer:
      'Sí, si el ordenador admite audio por Bluetooth.\n1. Ponga el producto en modo de emparejamiento.\n2. Añada “{model}” en los ajustes Bluetooth del ordenador.\n3. Selecciónelo como salida de sonido.\n* Esta aplicación solo funciona en Android y iOS.',
  },
  codecs: {
    question: '¿Qué códecs admite y cómo elijo uno?',
    list: 'El producto admite {codecs}. Un iPhone solo usa AAC y SBC.\nElija el códec en “{audio:FU_CU_02}”.',
    androidOnly: 'Este ajuste solo aparece en Android.',
    restart:
      'Reinicie el producto cuando la aplicación se lo pida. A partir de entonces se usará el nuevo códec.',
    inCase: '{ME_069}',
  },
  codecStays: {
    question: '{ME_EX_001}',
    phone:
      'Un códec solo se usa si el teléfono también lo admite. De lo contrario, la conexión recurre a AAC o SBC.\n• Compruebe en la ficha técnica del teléfono que admita el códec. Un iPhone solo usa AAC y SBC.\n• En Android, abra la entrada del producto en los ajustes Bluetooth y active el audio HD o el códec, si aparece esa opción.',
    lowLatency: '• Para usar LDAC, desactive “{FU_CU_15}”.',
    twsPlus: '• {ME_031_05}',
    pairAgain:
      '• Apague el producto y vuelva a encenderlo. Si el códec sigue sin cambiar, elimine el producto de los ajustes Bluetooth y vuelva a emparejarlo.',
  },
  settings: {
    question: '¿Dónde están los ajustes del producto?',
    where:
      'Con el producto conectado, toque el botón de arriba a la derecha en la pantalla de inicio de la aplicación. En “{FU_CU_01}” están todos los ajustes de {model}.',
    tabs: 'Se reparten entre las pestañas “{FU_CU_21}” y “{FU_CU_22}”.',
    app: 'Los ajustes de la propia aplicación están en “{FU_UT_12}”, en el menú de arriba a la izquierda.',
  },
  withoutApp: {
    question: '¿Tiene que estar abierta la aplicación mientras escucho?',
    answer:
      'No. El producto suena a través de la conexión Bluetooth del teléfono, con la aplicación o sin ella. La aplicación sirve para cambiar los ajustes y ver el estado del producto.\n* “{FU_UT_13}” solo registra ubicaciones mientras la aplicación está en ejecución, aunque sea en segundo plano.',
  },
  guideSounds: {
    question: '¿Puedo desactivar los avisos de voz?',
    answer:
      'Sí. Abra “{system:FU_CU_05}” y seleccione “{OP_29_02}”. Los tonos de confirmación no se pueden desactivar.',
  },
  rename: {
    question: '¿Cómo cambio el nombre Bluetooth?',
    answer:
      '1. Abra “{system:FU_CU_08} > {OP_12}”.\n2. Escriba hasta {nameLength} caracteres. Solo se admiten letras sin tilde (tampoco la ñ), cifras, espacios y símbolos básicos.\n3. Siga las instrucciones de la aplicación para reiniciar el producto y volver a emparejarlo. Hasta entonces, el teléfono mostrará el nombre anterior.',
  },
  version: {
    question: '¿Qué versión de firmware tiene mi producto?',
    where: 'Abra “{system:FU_CU_08}” y consulte “{OP_14}”.',
    eachSide:
      'Las versiones de los auriculares R y L se muestran por separado. “0000” significa que no se ha podido leer la versión de ese auricular.',
  },
  update: {
    question: '¿Cómo actualizo el firmware?',
    steps:
      'Cuando hay un nuevo firmware, aparece un aviso en la pantalla de inicio de la aplicación. El teléfono debe tener conexión a Internet.\n1. Cargue el producto y el teléfono.\n2. Toque “{BU_16}” en el aviso.\n3. Toque “{BU_15}” y siga las instrucciones. Mantenga la aplicación abierta y el producto cerca del teléfono hasta el final.',
    time: '* La actualización tarda hasta {minutesAndroid} minutos en Android y hasta {minutesIos} minutos en un iPhone.',
    androidOnly:
      '* Este producto solo se puede actualizar desde un teléfono Android. La actualización tarda hasta {minutesAndroid} minutos.',
    cable: '* {ME_FW_08}',
  },
  updateFails: {
    question: 'La actualización de firmware falla o se detiene',
    steps:
      '1. Cargue el producto. La actualización no empieza si tiene poca batería.\n2. Apague el producto, vuelva a encenderlo y conéctelo a la aplicación.\n3. Detenga la música y aléjese de routers wifi y de otros dispositivos Bluetooth.\n4. Inicie de nuevo la actualización y deje la aplicación en pantalla hasta que termine.',
    cable: '* {ME_FW_08}',
    earbuds:
      '* Guarde los auriculares en el estuche de carga, o sáquelos, solo cuando la aplicación se lo pida.',
    multipoint: '* Si hay un segundo dispositivo conectado, desconéctelo antes de empezar.',
    reset: '* Si el producto no funciona bien tras la actualización, restablézcalo.',
  },
  reset: {
    question: '¿Cómo restablezco el producto?',
    when: 'Restablezca el producto si deja de responder o ya no se conecta.',
    earbuds: '1. {ME_FW_37}',
    others:
      '1. Mantenga pulsados a la vez el botón de función y + hasta que el producto se reinicie.',
    pairAgain: '2. {ME_060}\n3. {ME_062}',
  },
  locator: {
    question: '¿Puede ayudarme la aplicación a encontrar un producto perdido?',
    answer:
      'Puede mostrar dónde estuvo conectado al teléfono por última vez, siempre que haya activado antes la función.\n• Para activarla, abra “{FU_UT_12} > {FU_UT_13}” en el menú de arriba a la izquierda.\n• Para ver el lugar, abra “{FU_UT_02}” en el mismo menú.\n* La aplicación no puede seguir un producto que se haya movido después de desconectarse.',
  },
  dataSharing: {
    question: '¿Cómo dejo de compartir los datos de uso?',
    answer:
      'Abra “{FU_UT_12} > {FU_UT_14}” en el menú de arriba a la izquierda y desactive el interruptor. Todas las funciones de la aplicación seguirán disponibles.\nEn “{FU_UT_10}”, en el mismo menú, se explica qué se recopila.',
  },
  language: {
    question: '¿Cómo cambio el idioma de la aplicación?',
    answer:
      'La aplicación usa el idioma del teléfono. Cámbielo en los ajustes del teléfono y vuelva a abrirla. Si el idioma no está disponible, se muestra en inglés.',
  },
  care: {
    question: '¿Cómo limpio y guardo el producto?',
    wipe: '• Límpielo con un paño suave y seco. No use alcohol, diluyentes ni otros disolventes.',
    inEar:
      '• Quite las almohadillas para lavarlas y déjelas secar por completo antes de volver a ponerlas.',
    headphones:
      '• Después de usarlo, seque el sudor de las almohadillas y déjelas airear a la sombra.',
    store:
      '• Protéjalo del calor, la humedad y la luz directa del sol.\n• Cárguelo antes de guardarlo mucho tiempo y, después, de vez en cuando.',
  },
  manual: {
    question: '¿Dónde puedo leer el manual?',
    where:
      'Con el producto conectado, abra “{system:BU_05} > {FU_UT_04}”. El manual se abre en el navegador, así que el teléfono debe tener conexión a Internet.',
    quickGuide: 'Para ver las operaciones básicas en imágenes, abra “{system:FU_CU_07}”.',
  },
  contact: {
    question: '¿Cómo solicito una reparación o contacto con el servicio de asistencia?',
    answer:
      'Toque “{FU_UT_05}” en el menú de arriba a la izquierda. Tenga a mano lo siguiente:\n• El modelo ({model}) y su versión de firmware\n• El modelo del teléfono y la versión de su sistema operativo\n• Qué ocurre y qué ha probado ya\n• El justificante de compra, si se trata de una reparación',
  },
  fit: {
    question: 'Los auriculares quedan sueltos o los graves suenan débiles',
    eartips:
      'Ambas cosas suelen deberse a que las almohadillas no sellan bien el oído.\n• Fíjese en las marcas L y R, introduzca cada auricular y gírelo con suavidad hasta que quede firme.\n• Pruebe almohadillas de otro tamaño. Puede que cada oído necesite uno distinto.',
    fins: '• Encaje la aleta de goma en el pliegue de la oreja.',
  },
  oneSide: {
    question: 'Solo suena un auricular',
    answer:
      '1. Compruebe que los dos auriculares estén cargados.\n2. {ME_068}\n3. Mantenga los auriculares juntos un momento para que se conecten entre sí.\n4. Si uno sigue sin sonar, restablezca el producto.',
  },
  bothBuds: {
    question: 'La aplicación indica “{ME_090}”',
    answer:
      'Estos ajustes solo se pueden cambiar con los dos auriculares conectados:\n{bothBuds}\nSaque los dos auriculares del estuche de carga, espere a que se conecten e inténtelo de nuevo.',
  },
  keyAssign: {
    question: '¿Puedo cambiar lo que hacen los botones?',
    where: 'Sí, en “{system:FU_CU_04}”.',
    swap: 'El patrón A es el predeterminado. El patrón B intercambia las operaciones de los lados L y R.',
    common: 'El patrón C asigna las mismas operaciones a ambos lados.',
    free: 'A partir del firmware {freeKeys}, puede elegir la función de cada operación. Las versiones anteriores permiten elegir entre varios patrones.',
    inCase: '{ME_069}',
  },
  ambience: {
    question: '¿Cómo cambio entre “{noiseMode}” y “{OP_01_03}”?',
    app: 'Seleccione el modo en la pantalla de inicio de la aplicación o en “{audio:FU_CU_03}”.\n• “{noiseMode}” reduce el ruido que le rodea.\n• “{OP_01_03}” le permite oír el entorno.\n• “{OP_01_01}” apaga ambas funciones.',
    eachSide:
      'Con la asignación de teclas predeterminada, también puede tocar dos veces el sensor táctil L para “{noiseMode}” o dos veces el sensor R para “{OP_01_03}”.',
    guide,
  },
  hearThrough: {
    question: '¿Cómo puedo oír mejor lo que me rodea?',
    answer:
      'Abra “{audio:FU_CU_03}” y seleccione “{OP_01_03}”. Después podrá regular en {levels} niveles cuánto sonido entra.\n* Incluso en este modo puede que no oiga algunos sonidos. Tenga cuidado con el tráfico.',
  },
  noiseRemains: {
    question: 'Sigo oyendo ruido con “{noiseMode}”',
    limits:
      'Este modo funciona mejor con sonidos graves y constantes, como motores o el aire acondicionado. Las voces y los ruidos repentinos se siguen oyendo en parte.',
    earbuds: '• Use almohadillas que sellen bien el oído.',
    headphones:
      '• Asegúrese de que las almohadillas queden bien apoyadas, sin pelo ni gafas debajo.',
    presets: '• En “{audio:FU_CU_03}”, elija el preajuste adecuado para el lugar donde está.',
    wind: '• Con viento fuerte, seleccione “{OP_01_01}” para reducir el ruido del viento.',
  },
  personalize: {
    question: '¿Cómo adapto “{noiseMode}” a mis oídos y a mi entorno?',
    answer:
      '• A sus oídos: póngase los dos auriculares en un lugar tranquilo, abra “{audio:FU_CU_03}”, seleccione “{noiseMode}” y toque “{FU_CU_16}” más abajo. No mueva los auriculares durante la medición.\n• A su entorno: con “{noiseMode}” seleccionado, elija el preajuste “Optimized”. El producto mide el ruido y se ajusta a él.',
  },
  quickHearThrough: {
    question: '¿Puedo hablar con alguien sin quitarme los auriculares?',
    answer: 'Sí, con “{OP_03}”. Baja la música y deja pasar las voces.',
    guide,
    settings:
      'Puede ajustar la función en “{audio:OP_03}”.\n* Mientras está activada, no se pueden cambiar algunos ajustes, como el ecualizador.',
  },
  equalizer: {
    question: '¿Cómo ajusto los graves y los agudos?',
    where:
      'Abra “{audio:FU_CU_11}”. Elija un preajuste o regule las bandas y guarde el resultado como ajuste propio.',
    parametric:
      'Use “{ME_126_01}” para ajustes rápidos o “{ME_127_01}” para definir con detalle la frecuencia, la ganancia y el factor Q.',
    sharing:
      'El menú situado arriba a la derecha en “{ME_127_01}” ofrece “{ME_131_03}” e “{ME_131_04}” para intercambiar ajustes mediante códigos 2D.',
    sampleRate: '* {ME_128}',
  },
  balance: {
    question: '¿Puedo ajustar el balance entre izquierda y derecha?',
    answer:
      'Sí. Abra “{audio:FU_CU_12}” y mueva el control hacia el lado que deba sonar más alto. “{BU_29}” lo devuelve al centro.',
  },
  volumeSteps: {
    question: 'El volumen cambia demasiado con cada pulsación',
    answer:
      'Abra “{audio:FU_CU_23}” y elija 32 o 64 pasos en lugar de 16. Cuantos más pasos haya, menor será cada cambio.',
  },
  sidetone: {
    question: '¿Puedo oír mi propia voz durante las llamadas?',
    answer:
      'Sí. Active “{audio:OP_33}”. Durante las llamadas oirá su voz y los sonidos del entorno a través del micrófono.',
  },
  multipoint: {
    question: '¿Puedo conectar dos dispositivos a la vez?',
    intro:
      'Sí. Por ejemplo, puede escuchar música del ordenador y seguir recibiendo las llamadas del teléfono.',
    managed:
      '1. Abra “{system:FU_CU_18}” y toque “{BU_41}”.\n2. Seleccione “{model}” en los ajustes Bluetooth del segundo dispositivo.',
    byHand:
      '1. Empareje el producto con cada dispositivo, uno tras otro.\n2. Mientras esté conectado a uno, seleccione “{model}” en los ajustes Bluetooth del otro.',
    oneAtATime:
      '* Solo suena un dispositivo a la vez. Póngalo en pausa antes de iniciar la reproducción en el otro.',
  },
  earDetection: {
    question: 'La música se pausa o los auriculares se apagan solos',
    answer:
      'Los auriculares detectan si los lleva puestos. Pueden pausar la música cuando se los quita y apagarse tras 30 minutos sin llevarlos.\nPuede desactivar cada función en “{system:FU_CU_13}”.\n* Si ocurre mientras los lleva puestos, límpielos y compruebe que estén bien colocados.',
  },
  autoPowerOff: {
    question: 'Los auriculares se apagan cuando no están conectados',
    answer:
      'Para ahorrar batería, se apagan un tiempo después de perder la conexión. Si quiere que sigan encendidos, desactive “{system:FU_CU_06}”.',
  },
  touchSensors: {
    question: 'Los sensores táctiles responden con demasiada facilidad o no responden',
    answer:
      'Abra “{system:FU_CU_19}”. Allí puede cambiar la sensibilidad o desactivar los sensores.\n* Toque el centro del sensor con el dedo seco. Es posible que no responda con guantes.',
  },
  buttonSpeed: {
    question: 'No se reconocen las pulsaciones dobles y triples',
    answer:
      'Abra “{system:FU_CU_25}” y seleccione “{OP_57_01}”. Así, el producto espera más tiempo a la siguiente pulsación.',
  },
  ldac: {
    question: '¿Cómo escucho con LDAC?',
    answer:
      'Necesita un teléfono Android compatible con LDAC. No está disponible en iPhone.\n1. Seleccione LDAC en “{audio:FU_CU_02}”.\n2. Si los ajustes Bluetooth del teléfono muestran una opción de LDAC o audio HD, actívela.\n3. Reproduzca música y compruebe “{ME_031_02_01}” en la aplicación.\n* {ME_228_02}',
  },
  spatialAudio: {
    question: '¿Cómo configuro 360 Reality Audio?',
    answer:
      'Abra “{audio:360 Reality Audio}” y siga las instrucciones. La forma de sus orejas se mide a partir de fotos y, con el resultado, se optimiza un servicio de música compatible.\n* La opción solo aparece en teléfonos con cámara y mientras haya conexión a Internet.\n* Los servicios de música pueden ser de pago.',
  },
  leftUpdate: {
    question: 'El lado L no se conecta durante la actualización de firmware',
    intro:
      'Los auriculares se actualizan uno después del otro, por lo que el lado L debe emparejarse por separado.',
    putBack: '1. {ME_FW_16}',
    threeTimes: '2. {ME_FW_17}',
    hold: '2. {ME_FW_32}',
    quickly: '2. {ME_FW_36}',
    takeOut:
      '3. {ME_FW_18}\n4. En los ajustes Bluetooth del teléfono, empareje el nombre que indica la aplicación; después, vuelva a ella y toque “{BU_09}”.',
    alone:
      '1. {ME_FW_46_02}\n2. En los ajustes Bluetooth del teléfono, empareje el nombre que empieza por “L_”; después, vuelva a la aplicación y toque “{BU_09}”.',
    reserved: '* {ME_FW_33}',
  },
  noUpdate: {
    question: '¿Por qué la aplicación no ofrece actualizaciones de firmware?',
    answer:
      'El firmware de {model} no se puede actualizar con esta aplicación. No es una avería y no tiene que hacer nada.',
  },
  endOfSupport: {
    question: '¿Qué significa “{ME_267_01}”?',
    answer:
      'El soporte de {model} en esta aplicación finalizó en marzo de 2025. Puede seguir usando el producto con la aplicación, pero ya no se garantiza su funcionamiento. La escucha por Bluetooth no se ve afectada.\nPara ocultar el aviso, marque “{ME_155}” antes de cerrarlo.',
  },
};
