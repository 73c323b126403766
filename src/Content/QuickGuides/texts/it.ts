import type { GuideTexts } from '../GuideTexts';

export const it: GuideTexts = {
  charge: [
    'Ricarica',
    'Collegare il prodotto a un alimentatore USB con il cavo in dotazione. Caricarlo completamente prima del primo utilizzo.',
  ],
  power: [
    'Accensione e spegnimento',
    'Tenere premuto il pulsante funzione finché l’indicatore si accende. Tenerlo premuto di nuovo per spegnere.',
  ],
  pair: [
    'Abbinamento',
    'A prodotto spento, tenere premuto il pulsante funzione finché la spia lampeggia. Selezionare “{model}” nelle impostazioni Bluetooth.',
  ],
  wear: [
    'Indossare le cuffie',
    'Il lato con i pulsanti va sull’orecchio sinistro. Regolare l’archetto finché entrambi i cuscinetti aderiscono bene.',
  ],
  play: [
    'Riproduzione e pausa',
    'Premere una volta il pulsante funzione per avviare la musica. Premerlo di nuovo per metterla in pausa.',
  ],
  volume: ['Regolare il volume', 'Premere + per alzare il volume e − per abbassarlo.'],
  skip: ['Cambiare brano', 'Tenere premuto + per il brano successivo o − per quello precedente.'],
  call: [
    'Chiamate',
    'Premere una volta il pulsante funzione per rispondere. Premerlo di nuovo per terminare la chiamata.',
  ],
  assistant: [
    'Assistente vocale',
    'Premere due volte il pulsante funzione per avviare l’assistente vocale del telefono.',
  ],
  speakerOn: [
    'Accensione',
    'Tenere premuto il pulsante di accensione finché l’indicatore si accende.',
  ],
  speakerPair: [
    'Abbinamento',
    'A diffusore spento, tenere premuto il tasto di accensione finché la spia lampeggia. Selezionare “{model}” nelle impostazioni Bluetooth.',
  ],
  speakerOff: [
    'Spegnimento',
    'Tenere premuto il pulsante di accensione finché l’indicatore si spegne.',
  ],
  takeOut: [
    'Accensione',
    'Estrarre entrambi gli auricolari dalla custodia di ricarica. Si accendono e si collegano tra loro.',
  ],
  budsPair: [
    'Abbinamento',
    'Tenere gli auricolari vicino al telefono e selezionare “{model}” nelle sue impostazioni Bluetooth.',
  ],
  budsWear: [
    'Indossare gli auricolari',
    'Controllare i contrassegni L e R. Inserire ogni auricolare e ruotarlo delicatamente finché resta saldo.',
  ],
  budsPlay: [
    'Riproduzione e pausa',
    'Premere una volta il pulsante R per avviare la musica. Premerlo di nuovo per metterla in pausa.',
  ],
  budsSkip: [
    'Cambiare brano',
    'Premere due volte il pulsante R per il brano successivo o tre volte per quello precedente.',
  ],
  budsVolume: [
    'Regolare il volume',
    'Premere una volta il pulsante L per alzare il volume o due volte per abbassarlo.',
  ],
  budsCall: [
    'Chiamate',
    'Tenere premuto il pulsante L per rispondere. Tenerlo premuto di nuovo per terminare la chiamata.',
  ],
  budsAssistant: [
    'Assistente vocale',
    'Tenere premuto il pulsante R per avviare l’assistente vocale del telefono.',
  ],
  touchNoise: [
    'Ridurre il rumore',
    'Toccare due volte il sensore tattile L per attivare o disattivare “{noiseMode}”.',
  ],
  touchHear: [
    'Sentire l’ambiente',
    'Toccare due volte il sensore tattile R per attivare o disattivare “{OP_01_03}”.',
  ],
  earDetection: [
    'Pausa automatica',
    'La musica si ferma togliendo un auricolare e riprende rimettendolo. Si può cambiare in “{FU_CU_13}”.',
  ],
  putBack: [
    'Spegnimento',
    'Riporre entrambi gli auricolari nella custodia di ricarica. Si spengono e iniziano a ricaricarsi.',
  ],
  chargeCase: [
    'Ricaricare la custodia',
    'Collegare la custodia di ricarica a un alimentatore USB con il cavo in dotazione.',
  ],
  reset: [
    'Ripristino',
    'Se gli auricolari non rispondono, riporli nella custodia e tenere premuti i due pulsanti per circa 6 secondi, fino alla luce rossa.',
  ],
  modes: [
    'Tre modi di ascoltare',
    'Escludere il rumore, lasciar entrare i suoni dell’ambiente o disattivare entrambi per risparmiare la batteria.',
  ],
  ambience: [
    'Cambiare modalità',
    'Nella schermata iniziale dell’app, scegliere “{noiseMode}”, “{OP_01_03}” o “{OP_01_01}”.',
  ],
  hearThrough: [
    'Sentire l’ambiente',
    'Nell’app, selezionare “{OP_01_03}” in “{FU_CU_03}” e regolare quanto suono far entrare.',
  ],
  presets: [
    'Preimpostazioni',
    'In “{FU_CU_03}” nell’app, scegliere la preimpostazione adatta al luogo.',
  ],
  equalizer: [
    'Regolare il suono',
    'In “{FU_CU_11}” nell’app, scegliere una preimpostazione o creare il proprio suono.',
  ],
  swapKeys: [
    'Scambiare i lati',
    'Questa guida mostra lo schema A. Per scambiare L e R, selezionare lo schema B in “{FU_CU_04}” nell’app.',
  ],
  battery: [
    'Controllare la batteria',
    'Con gli auricolari collegati, la schermata iniziale dell’app ne mostra il livello di batteria.',
  ],
};
