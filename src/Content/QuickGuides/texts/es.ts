import type { GuideTexts } from '../GuideTexts';

export const es: GuideTexts = {
  charge: [
    'Cargar',
    'Conecte el producto a una fuente de alimentación USB con el cable incluido. Cárguelo por completo antes del primer uso.',
  ],
  power: [
    'Encender y apagar',
    'Mantenga pulsado el botón de función hasta que el indicador se ilumine. Vuelva a mantenerlo pulsado para apagar.',
  ],
  pair: [
    'Emparejar',
    'Con el producto apagado, mantenga pulsado el botón de función hasta que parpadee la luz. Seleccione “{model}” en los ajustes Bluetooth.',
  ],
  wear: [
    'Ponerse los auriculares',
    'Coloque el lado de los botones en la oreja izquierda. Ajuste la diadema hasta que ambas almohadillas queden bien apoyadas.',
  ],
  play: [
    'Reproducir y pausar',
    'Pulse una vez el botón de función para reproducir música. Púlselo de nuevo para pausarla.',
  ],
  volume: ['Ajustar el volumen', 'Pulse + para subir el volumen y − para bajarlo.'],
  skip: [
    'Cambiar de pista',
    'Mantenga pulsado + para ir a la pista siguiente o − para ir a la anterior.',
  ],
  call: [
    'Atender llamadas',
    'Pulse una vez el botón de función para contestar. Púlselo de nuevo para colgar.',
  ],
  assistant: [
    'Asistente de voz',
    'Pulse dos veces el botón de función para iniciar el asistente de voz del teléfono.',
  ],
  speakerOn: [
    'Encender',
    'Mantenga pulsado el botón de encendido hasta que el indicador se ilumine.',
  ],
  speakerPair: [
    'Emparejar',
    'Con el altavoz apagado, mantenga pulsado el botón de encendido hasta que parpadee la luz. Seleccione “{model}” en los ajustes Bluetooth.',
  ],
  speakerOff: [
    'Apagar',
    'Mantenga pulsado el botón de encendido hasta que el indicador se apague.',
  ],
  takeOut: [
    'Encender',
    'Saque los dos auriculares del estuche de carga. Se encienden y se conectan entre sí.',
  ],
  budsPair: [
    'Emparejar',
    'Acerque los dos auriculares al teléfono y seleccione “{model}” en sus ajustes Bluetooth.',
  ],
  budsWear: [
    'Ponerse los auriculares',
    'Fíjese en las marcas L y R. Introduzca cada auricular y gírelo con suavidad hasta que quede firme.',
  ],
  budsPlay: [
    'Reproducir y pausar',
    'Pulse una vez el botón R para reproducir música. Púlselo de nuevo para pausarla.',
  ],
  budsSkip: [
    'Cambiar de pista',
    'Pulse dos veces el botón R para ir a la pista siguiente o tres veces para ir a la anterior.',
  ],
  budsVolume: [
    'Ajustar el volumen',
    'Pulse una vez el botón L para subir el volumen o dos veces para bajarlo.',
  ],
  budsCall: [
    'Atender llamadas',
    'Mantenga pulsado el botón L para contestar. Vuelva a mantenerlo pulsado para colgar.',
  ],
  budsAssistant: [
    'Asistente de voz',
    'Mantenga pulsado el botón R para iniciar el asistente de voz del teléfono.',
  ],
  touchNoise: [
    'Reducir el ruido',
    'Toque dos veces el sensor táctil L para activar o desactivar “{noiseMode}”.',
  ],
  touchHear: [
    'Oír el entorno',
    'Toque dos veces el sensor táctil R para activar o desactivar “{OP_01_03}”.',
  ],
  earDetection: [
    'Pausa automática',
    'La música se pausa al quitarse un auricular y continúa al ponérselo. Puede cambiarlo en “{FU_CU_13}”.',
  ],
  putBack: [
    'Apagar',
    'Guarde los dos auriculares en el estuche de carga. Se apagan y empiezan a cargarse.',
  ],
  chargeCase: [
    'Cargar el estuche',
    'Conecte el estuche de carga a una fuente de alimentación USB con el cable incluido.',
  ],
  reset: [
    'Restablecer',
    'Si no responden, guarde los auriculares en el estuche y mantenga pulsados ambos botones unos 6 segundos, hasta ver la luz roja.',
  ],
  modes: [
    'Tres formas de escuchar',
    'Aíslese del ruido, deje entrar el sonido del entorno o desactive ambas funciones para ahorrar batería.',
  ],
  ambience: [
    'Cambiar de modo',
    'En la pantalla de inicio de la aplicación, elija “{noiseMode}”, “{OP_01_03}” o “{OP_01_01}”.',
  ],
  hearThrough: [
    'Oír el entorno',
    'En la aplicación, seleccione “{OP_01_03}” en “{FU_CU_03}” y regule cuánto sonido entra.',
  ],
  presets: [
    'Preajustes contra el ruido',
    'En “{FU_CU_03}”, elija el preajuste para el lugar donde está.',
  ],
  equalizer: [
    'Ajustar el sonido',
    'En la aplicación, abra “{FU_CU_11}” y elija un preajuste o cree su propio sonido.',
  ],
  swapKeys: [
    'Intercambiar los lados',
    'Esta guía muestra el patrón A. Para intercambiar L y R, seleccione el patrón B en “{FU_CU_04}”.',
  ],
  battery: [
    'Consultar la batería',
    'Con los auriculares conectados, la pantalla de inicio de la aplicación muestra su nivel de batería.',
  ],
};
