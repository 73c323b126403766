/*
 * Holds the Italian wording of the FAQ as plain data, one entry per topic with its question and
 * the pieces its answer can be built from. The pieces are fragments, not full answers: several are
 * alternatives for different kinds of product, and their typed step numbers and bullets only read
 * correctly when joined in the right order. Names in braces are placeholders that stay in the
 * strings as they are, since nothing here fills them in. The table is typed as FaqTexts, so its
 * keys are checked against the shape shared with the other languages, and only the wording may
 * differ.
 */
import type { FaqTexts } from '../FaqTexts';

/**
 * Shared by the playback, calls, assistant, ambience and quickHearThrough entries, so one edit
 * changes the sentence in five answers. It has to be declared before the table, because the table
 * reads it while the module loads and a const can't be read before its declaration has run. The
 * entries use the shorthand form, which makes the constant's name the property key as well:
 * renaming it would rename the key in those entries. The braces are ordinary characters in a
 * quoted string, not a template expression, so the placeholder reaches the reader of the table
 * unchanged.
 */
const guide = 'A prodotto collegato, “{system:keyGuide}” mostra la funzione di ogni tasto.';

/**
 * Step numbers are typed by hand and continue across pieces. In pair, the earbuds, worn and
 * speaker pieces are alternative first steps and select carries on with 2 and 3; in notListed,
 * steps ends at 3, so earbuds and others both start with 4. Adding a step means renumbering the
 * pieces after it. In shortBattery, the ambience and ldac bullets extend the list begun in causes,
 * so they belong before age. Instructions are in the infinitive, as in "Aprire" and "Toccare".
 * Apostrophes are typographic; a straight one would end the single-quoted string unless escaped.
 */
export const it: FaqTexts = {
  notes: {
    since: '* Disponibile dal firmware {since}.',
    customize:
      '* “{FU_CU_01}” si apre con il pulsante in alto a destra nella schermata iniziale dell’app.',
  },
  pair: {
    question: 'Come si abbina il prodotto al telefono?',
    earbuds:
      '1. Estrarre entrambi gli auricolari dalla custodia di ricarica. Restano in attesa di abbinamento finché non si collega un altro dispositivo.',
    worn: '1. A prodotto spento, tenere premuto il pulsante funzione finché l’indicatore lampeggia.',
    speaker:
      '1. A diffusore spento, tenere premuto il pulsante di accensione finché l’indicatore lampeggia.',
    select:
      '2. Aprire le impostazioni Bluetooth del telefono e selezionare “{model}”.\n3. Aprire questa app, che trova il prodotto automaticamente.\n* L’abbinamento va eseguito una sola volta. In seguito il prodotto si ricollega all’accensione.',
  },
  power: {
    question: 'Come si accende e si spegne il prodotto?',
    earbuds:
      'Gli auricolari si accendono quando vengono estratti dalla custodia di ricarica e si spengono quando vengono riposti.',
    worn: 'Tenere premuto il pulsante funzione finché l’indicatore si accende. Per spegnere il prodotto, tenerlo premuto di nuovo finché l’indicatore si spegne.',
    speaker:
      'Tenere premuto il pulsante di accensione sul lato superiore finché l’indicatore si accende. Per spegnere il diffusore, tenerlo premuto di nuovo finché l’indicatore si spegne.',
  },
  charge: {
    question: 'Come si ricarica il prodotto?',
    earbuds:
      'Riporre entrambi gli auricolari nella custodia di ricarica e chiudere il coperchio. Per ricaricare la custodia, collegarla a un alimentatore USB con il cavo in dotazione.',
    others: 'Collegare il prodotto a un alimentatore USB con il cavo in dotazione.',
    dry: '* Prima di collegarli, verificare che la porta e il connettore siano asciutti.',
  },
  playback: {
    question: 'Come si controllano la musica e il volume?',
    guide,
    earbuds:
      'Con l’assegnazione predefinita dei tasti:\n• Riproduzione o pausa: premere una volta il pulsante R.\n• Brano successivo: premere due volte il pulsante R.\n• Brano precedente: premere tre volte il pulsante R.\n• Alzare il volume: premere una volta il pulsante L.\n• Abbassare il volume: premere due volte il pulsante L.',
    others:
      '• Riproduzione o pausa: premere una volta il pulsante funzione.\n• Volume: premere + o −.\n• Brano successivo: tenere premuto +.\n• Brano precedente: tenere premuto −.',
    onCup:
      '* I pulsanti si trovano sul bordo posteriore del padiglione sinistro. Il pulsante funzione è quello rotondo.',
    inRow: '* Il pulsante funzione è quello tra + e −.',
  },
  notListed: {
    question: 'Il prodotto non compare nell’elenco Bluetooth del telefono',
    steps:
      '1. Ricaricare il prodotto e posizionarlo accanto al telefono.\n2. Disattivare il Bluetooth sugli altri dispositivi a cui è abbinato: uno di essi potrebbe essersi collegato per primo.\n3. Disattivare e riattivare il Bluetooth del telefono.',
    earbuds:
      '4. Riporre gli auricolari nella custodia di ricarica, estrarli di nuovo e ripetere la ricerca.',
    others: '4. Spegnere il prodotto, rimetterlo in modalità di abbinamento e ripetere la ricerca.',
  },
  noSound: {
    question: 'Il prodotto è collegato, ma non si sente nulla',
    checks:
      '• Verificare che “{model}” sia selezionato come uscita audio del telefono.\n• Alzare il volume sia sul telefono sia sul prodotto.\n• Su Android, verificare nelle impostazioni Bluetooth che l’audio multimediale sia attivo per il prodotto.',
    multipoint: '• Se è collegato un secondo dispositivo, interromperne la riproduzione.',
    restart: 'Se il problema persiste, spegnere e riaccendere il prodotto.',
  },
  calls: {
    question: 'Come si risponde a una chiamata e come la si termina?',
    guide,
    byHolding:
      'Con l’assegnazione predefinita dei tasti, tenere premuto il pulsante L per rispondere. Tenerlo premuto di nuovo per terminare la chiamata.',
    worn: 'Premere una volta il pulsante funzione per rispondere. Premerlo di nuovo per terminare la chiamata.',
    apps: '* Alcune app di chiamata non rispondono ai pulsanti. In tal caso, usare lo schermo del telefono.',
  },
  assistant: {
    question: 'Come si avvia l’assistente vocale del telefono?',
    guide,
    button: 'Con l’assegnazione predefinita dei tasti, tenere premuto il pulsante R.',
    worn: 'Premere due volte il pulsante funzione.',
    setUp:
      'L’assistente, ad esempio Siri o l’Assistente Google, deve prima essere configurato sul telefono.',
    alexa:
      'Per usare invece Amazon Alexa, selezionarla in “{system:FU_CU_09}”. Occorre anche l’app Amazon Alexa.',
    android:
      'Su Android, dal firmware {freeKeys}, è anche possibile assegnare l’Assistente Google a un lato in “{system:FU_CU_09}”.',
  },
  parts: {
    question: 'Dove si trovano i pezzi di ricambio?',
    answer:
      'Con il prodotto collegato, aprire “{system:BU_05} > {FU_UT_06}”. La pagina dei ricambi per {model} si apre nel browser.',
  },
  battery: {
    question: 'Come si controlla il livello della batteria?',
    home: 'Collegare il prodotto e aprire questa app. La schermata iniziale mostra il livello accanto all’immagine del prodotto.',
    eachSide: 'Gli auricolari L e R sono indicati separatamente.',
    chargingCase: 'Viene indicato anche il livello della custodia di ricarica.',
    rough: '* Il livello è una stima e varia a scatti.',
  },
  notCharging: {
    question: 'Il prodotto non si ricarica o non si accende',
    cable: '• Inserire a fondo il connettore USB e provare un altro cavo e un altro alimentatore.',
    earbuds:
      '• Pulire i contatti degli auricolari e della custodia con un bastoncino di cotone asciutto e verificare che entrambi gli auricolari siano ben inseriti.',
    empty:
      '• Dopo un lungo inutilizzo, la batteria potrebbe doversi caricare per un po’ prima che il prodotto risponda.\n• Ricaricare a temperatura ambiente.\nSe il prodotto si scalda in modo anomalo, scollegare il cavo, smettere di usarlo e contattarci.',
  },
  shortBattery: {
    question: 'La batteria si scarica in fretta',
    causes: 'L’autonomia è più breve in questi casi:\n• A volume alto\n• In ambienti freddi',
    ambience: '• Quando “{FU_CU_03}” non è impostato su “{OP_01_01}”',
    ldac: '• Quando è in uso il codec LDAC',
    age: 'Inoltre, una batteria perde capacità con il tempo. Se l’autonomia resta molto breve dopo una ricarica completa, contattarci.',
  },
  colour: {
    question: 'L’app mostra il prodotto nel colore sbagliato',
    answer:
      'Il prodotto non comunica il proprio colore all’app. Sceglierlo in “{system:FU_CU_08} > {FU_CU_10}”. Cambia solo l’immagine nell’app.',
  },
  appNotFound: {
    question: 'L’app non trova il prodotto',
    steps:
      '1. Verificare che il prodotto risulti collegato nelle impostazioni Bluetooth del telefono e che riproduca musica.\n2. Nelle impostazioni del telefono, consentire a questa app di usare il Bluetooth (“Dispositivi nelle vicinanze” su Android).\n3. Tornare all’app e toccare “{BU_57}”, se compare.\n4. Se il problema persiste, rimuovere il prodotto dalle impostazioni Bluetooth e abbinarlo di nuovo.',
    secondApp:
      '* Il prodotto si collega a questa app su un solo telefono alla volta. Chiudere l’app sull’altro telefono.',
  },
  permissions: {
    question: 'Perché l’app chiede la posizione?',
    answer:
      '• Le versioni meno recenti di Android consentono a un’app di cercare prodotti Bluetooth solo se può accedere alla posizione.\n• “{FU_UT_13}” usa la posizione per registrare dove il prodotto è stato collegato l’ultima volta. La funzione può restare disattivata.',
  },
  otherPhone: {
    question: 'Come si passa a un altro telefono?',
    disconnect:
      '1. Aprire “{FU_CU_01}” e toccare “{BU_18}”. Il prodotto si scollega e passa in modalità di abbinamento.',
    managed:
      '1. Scollegare il prodotto nelle impostazioni Bluetooth del telefono attuale e metterlo in modalità di abbinamento.',
    select:
      '2. Selezionare “{model}” nelle impostazioni Bluetooth dell’altro telefono.\n* Se il prodotto continua a ricollegarsi al primo telefono, disattivarne il Bluetooth per un momento.',
  },
  dropouts: {
    question: 'L’audio si interrompe',
    checks:
      '• Tenere il telefono vicino al prodotto, senza il corpo, pareti o metallo in mezzo.\n• Allontanarsi da router Wi-Fi e forni a microonde. Anche nelle stazioni e in altri luoghi affollati ci sono molte interferenze.\n• Chiudere le app non in uso.',
    codec:
      '• Selezionare {stableCodec} in “{audio:FU_CU_02}”. Richiede meno banda dei codec ad alta qualità.',
    android: '• Su Android, selezionare AAC in “{audio:FU_CU_02}”.',
    lowLatency: '• Disattivare “{FU_CU_15}”.',
  },
  delay: {
    question: 'L’audio è in ritardo nei video o nei giochi',
    cause:
      'Il Bluetooth ritarda sempre un po’ l’audio. La maggior parte delle app video compensa il ritardo, ma giochi e dirette spesso non possono farlo.',
    lowLatency: 'Per ridurre il ritardo, attivare “{audio:FU_CU_15}”.',
    withoutLdac: '* Questa modalità non è utilizzabile con LDAC. Il codec passa ad AAC.',
    others:
      'Se il ritardo è insolitamente lungo, chiudere le altre app, riavviare il video e ricollegare il prodotto.',
  },
  quiet: {
    question: 'Il volume è troppo basso',
    checks:
      '• Alzare il volume sul telefono, nell’app musicale e sul prodotto.\n• Controllare se sul telefono è impostato un limite del volume.',
    inEar: '• Rimuovere lo sporco dai gommini e dalle uscite del suono.',
    balance: '• Se è basso solo un lato, controllare “{audio:FU_CU_12}”.',
    speaker: '• Verificare che nulla copra il diffusore.',
  },
  microphone: {
    question: 'L’interlocutore non mi sente bene',
    checks:
      '• Nella schermata di chiamata, verificare che “{model}” sia selezionato e che il microfono non sia disattivato.\n• Consentire all’app di chiamata di usare il microfono.\n• Tenere capelli e indumenti lontani dal prodotto e voltare le spalle al vento.',
    corded: '• Lasciare pendere liberamente il telecomando fuori dagli indumenti.',
  },
  computer: {
    question: 'Si può usare il prodotto con un computer?',
    answer:
      'Sì, se il computer supporta l’audio Bluetooth.\n1. Mettere il prodotto in modalità di abbinamento.\n2. Aggiungere “{model}” nelle impostazioni Bluetooth del computer.\n3. Selezionarlo come uscita audio.\n* Questa app funziona solo su Android e iOS.',
  },
  codecs: {
    question: 'Quali codec sono supportati e come se ne sceglie uno?',
    list: 'Il prodotto supporta {codecs}. Un iPhone usa solo AAC e SBC.\nScegliere il codec in “{audio:FU_CU_02}”.',
    androidOnly: 'Questa impostazione compare solo su Android.',
    restart:
      'Riavviare il prodotto quando l’app lo richiede. Da quel momento viene usato il nuovo codec.',
    inCase: '{ME_069}',
  },
  codecStays: {
    question: '{ME_EX_001}',
    phone:
      'Un codec viene usato solo se è supportato anche dal telefono. Altrimenti il collegamento ripiega su AAC o SBC.\n• Verificare nella scheda tecnica del telefono che il codec sia supportato. Un iPhone usa solo AAC e SBC.\n• Su Android, aprire la voce del prodotto nelle impostazioni Bluetooth e attivare l’audio HD o il codec, se l’opzione è presente.',
    lowLatency: '• Per usare LDAC, disattivare “{FU_CU_15}”.',
    twsPlus: '• {ME_031_05}',
    pairAgain:
      '• Spegnere e riaccendere il prodotto. Se il codec non cambia ancora, rimuovere il prodotto dalle impostazioni Bluetooth e abbinarlo di nuovo.',
  },
  settings: {
    question: 'Dove si trovano le impostazioni del prodotto?',
    where:
      'Con il prodotto collegato, toccare il pulsante in alto a destra nella schermata iniziale dell’app. “{FU_CU_01}” elenca tutte le impostazioni di {model}.',
    tabs: 'Sono suddivise tra le schede “{FU_CU_21}” e “{FU_CU_22}”.',
    app: 'Le impostazioni dell’app si trovano in “{FU_UT_12}”, nel menu in alto a sinistra.',
  },
  withoutApp: {
    question: 'L’app deve restare aperta durante l’ascolto?',
    answer:
      'No. Il prodotto riproduce tramite il collegamento Bluetooth del telefono, con o senza app. L’app serve a cambiare le impostazioni e a vedere lo stato del prodotto.\n* “{FU_UT_13}” registra la posizione solo mentre l’app è in esecuzione, almeno in background.',
  },
  guideSounds: {
    question: 'Si può disattivare la guida vocale?',
    answer:
      'Sì. Aprire “{system:FU_CU_05}” e selezionare “{OP_29_02}”. I toni di conferma non possono essere disattivati.',
  },
  rename: {
    question: 'Come si cambia il nome Bluetooth?',
    answer:
      '1. Aprire “{system:FU_CU_08} > {OP_12}”.\n2. Inserire fino a {nameLength} caratteri. Sono ammessi solo lettere non accentate, cifre, spazi e simboli di base.\n3. Seguire le istruzioni dell’app per riavviare il prodotto e abbinarlo di nuovo. Fino ad allora il telefono mostra il vecchio nome.',
  },
  version: {
    question: 'Qual è la versione del firmware del prodotto?',
    where: 'Aprire “{system:FU_CU_08}” e consultare “{OP_14}”.',
    eachSide:
      'Le versioni degli auricolari R e L sono indicate separatamente. “0000” significa che non è stato possibile leggere la versione di quell’auricolare.',
  },
  update: {
    question: 'Come si aggiorna il firmware?',
    steps:
      'Quando è disponibile un nuovo firmware, nella schermata iniziale dell’app compare un avviso. Il telefono deve essere connesso a Internet.\n1. Ricaricare il prodotto e il telefono.\n2. Toccare “{BU_16}” nell’avviso.\n3. Toccare “{BU_15}” e seguire le istruzioni. Tenere l’app aperta e il prodotto vicino al telefono fino al termine.',
    time: '* L’aggiornamento richiede fino a {minutesAndroid} minuti su Android e fino a {minutesIos} minuti su iPhone.',
    androidOnly:
      '* Questo prodotto può essere aggiornato solo da un telefono Android. L’aggiornamento richiede fino a {minutesAndroid} minuti.',
    cable: '* {ME_FW_08}',
  },
  updateFails: {
    question: 'L’aggiornamento del firmware non riesce o si blocca',
    steps:
      '1. Ricaricare il prodotto. Con la batteria quasi scarica l’aggiornamento non si avvia.\n2. Spegnere e riaccendere il prodotto, quindi collegarlo all’app.\n3. Interrompere la musica e allontanarsi da router Wi-Fi e altri dispositivi Bluetooth.\n4. Avviare di nuovo l’aggiornamento e lasciare l’app in primo piano fino al termine.',
    cable: '* {ME_FW_08}',
    earbuds:
      '* Riporre gli auricolari nella custodia di ricarica, o estrarli, solo quando l’app lo richiede.',
    multipoint: '* Prima di iniziare, scollegare l’eventuale secondo dispositivo.',
    reset: '* Se dopo l’aggiornamento il prodotto non funziona correttamente, ripristinarlo.',
  },
  reset: {
    question: 'Come si ripristina il prodotto?',
    when: 'Ripristinare il prodotto se non risponde più o non si riesce più a collegarlo.',
    earbuds: '1. {ME_FW_37}',
    others: '1. Tenere premuti insieme il pulsante funzione e + finché il prodotto si riavvia.',
    pairAgain: '2. {ME_060}\n3. {ME_062}',
  },
  locator: {
    question: 'L’app può aiutare a ritrovare un prodotto smarrito?',
    answer:
      'Può mostrare dove il prodotto è stato collegato al telefono l’ultima volta, se la funzione è stata attivata in precedenza.\n• Per attivarla, aprire “{FU_UT_12} > {FU_UT_13}” nel menu in alto a sinistra.\n• Per vedere il luogo, aprire “{FU_UT_02}” nello stesso menu.\n* L’app non può seguire un prodotto spostato dopo lo scollegamento.',
  },
  dataSharing: {
    question: 'Come si interrompe la condivisione dei dati di utilizzo?',
    answer:
      'Aprire “{FU_UT_12} > {FU_UT_14}” nel menu in alto a sinistra e disattivare l’interruttore. Tutte le funzioni dell’app restano disponibili.\nLa voce “{FU_UT_10}” dello stesso menu spiega quali dati vengono raccolti.',
  },
  language: {
    question: 'Come si cambia la lingua dell’app?',
    answer:
      'L’app usa la lingua del telefono. Cambiarla nelle impostazioni del telefono e riaprire l’app. Per le lingue non disponibili viene usato l’inglese.',
  },
  care: {
    question: 'Come si pulisce e si conserva il prodotto?',
    wipe: '• Pulirlo con un panno morbido e asciutto. Non usare alcol, diluenti o altri solventi.',
    inEar: '• Togliere i gommini per lavarli e lasciarli asciugare del tutto prima di rimontarli.',
    headphones: '• Dopo l’uso, asciugare il sudore dai cuscinetti e lasciarli all’aria, all’ombra.',
    store:
      '• Tenerlo lontano da calore, umidità e luce solare diretta.\n• Ricaricarlo prima di riporlo a lungo e poi di tanto in tanto.',
  },
  manual: {
    question: 'Dove si può leggere il manuale?',
    where:
      'Con il prodotto collegato, aprire “{system:BU_05} > {FU_UT_04}”. Il manuale si apre nel browser, quindi il telefono deve essere connesso a Internet.',
    quickGuide: 'Per le operazioni di base illustrate, aprire “{system:FU_CU_07}”.',
  },
  contact: {
    question: 'Come si richiede una riparazione o si contatta l’assistenza?',
    answer:
      'Toccare “{FU_UT_05}” nel menu in alto a sinistra. Tenere a portata di mano:\n• Il modello ({model}) e la versione del firmware\n• Il modello del telefono e la versione del sistema operativo\n• Che cosa succede e che cosa è già stato provato\n• La prova d’acquisto, in caso di riparazione',
  },
  fit: {
    question: 'Gli auricolari non stanno fermi o i bassi sono deboli',
    eartips:
      'In entrambi i casi, di solito i gommini non aderiscono bene all’orecchio.\n• Controllare i contrassegni L e R, inserire ogni auricolare e ruotarlo delicatamente finché resta saldo.\n• Provare gommini di un’altra misura. Le due orecchie possono richiedere misure diverse.',
    fins: '• Inserire l’aletta di gomma nella piega dell’orecchio.',
  },
  oneSide: {
    question: 'Si sente un solo auricolare',
    answer:
      '1. Verificare che entrambi gli auricolari siano carichi.\n2. {ME_068}\n3. Tenere gli auricolari vicini per un momento, in modo che si colleghino tra loro.\n4. Se uno dei due resta muto, ripristinare il prodotto.',
  },
  bothBuds: {
    question: 'L’app mostra “{ME_090}”',
    answer:
      'Queste impostazioni si possono cambiare solo con entrambi gli auricolari collegati:\n{bothBuds}\nEstrarre entrambi gli auricolari dalla custodia di ricarica, attendere che si colleghino e riprovare.',
  },
  keyAssign: {
    question: 'Si possono cambiare le funzioni dei pulsanti?',
    where: 'Sì, in “{system:FU_CU_04}”.',
    swap: 'Lo schema A è quello predefinito. Lo schema B scambia i comandi dei lati L e R.',
    common: 'Lo schema C assegna gli stessi comandi a entrambi i lati.',
    free: 'Dal firmware {freeKeys} è possibile scegliere la funzione di ogni comando. Le versioni precedenti offrono una scelta di schemi.',
    inCase: '{ME_069}',
  },
  ambience: {
    question: 'Come si passa da “{noiseMode}” a “{OP_01_03}”?',
    app: 'Selezionare la modalità nella schermata iniziale dell’app o in “{audio:FU_CU_03}”.\n• “{noiseMode}” riduce il rumore circostante.\n• “{OP_01_03}” fa sentire l’ambiente.\n• “{OP_01_01}” disattiva entrambe le funzioni.',
    eachSide:
      'Con l’assegnazione predefinita dei tasti, si può anche toccare due volte il sensore tattile L per “{noiseMode}” o due volte il sensore R per “{OP_01_03}”.',
    guide,
  },
  hearThrough: {
    question: 'Come sentire meglio l’ambiente circostante?',
    answer:
      'Aprire “{audio:FU_CU_03}” e selezionare “{OP_01_03}”. È poi possibile regolare su {levels} livelli quanto suono far entrare.\n* Anche in questa modalità alcuni suoni possono sfuggire. Prestare attenzione nel traffico.',
  },
  noiseRemains: {
    question: 'Con “{noiseMode}” si sente ancora rumore',
    limits:
      'Questa modalità è più efficace sui suoni bassi e costanti, come motori e condizionatori. Le voci e i rumori improvvisi restano in parte udibili.',
    earbuds: '• Usare gommini che aderiscano bene all’orecchio.',
    headphones: '• Verificare che i cuscinetti aderiscano bene, senza capelli o occhiali sotto.',
    presets:
      '• In “{audio:FU_CU_03}”, scegliere la preimpostazione adatta al luogo in cui ci si trova.',
    wind: '• Con vento forte, selezionare “{OP_01_01}” per ridurre il fruscio del vento.',
  },
  personalize: {
    question: 'Come si adatta “{noiseMode}” alle proprie orecchie e all’ambiente?',
    answer:
      '• Alle orecchie: indossare entrambi gli auricolari in un luogo silenzioso, aprire “{audio:FU_CU_03}”, selezionare “{noiseMode}” e toccare “{FU_CU_16}” più in basso. Non muovere gli auricolari durante la misurazione.\n• All’ambiente: con “{noiseMode}” selezionato, scegliere il preset “Optimized”. Il prodotto misura il rumore e si regola di conseguenza.',
  },
  quickHearThrough: {
    question: 'Si può parlare con qualcuno senza togliere gli auricolari?',
    answer: 'Sì, con “{OP_03}”, che abbassa la musica e lascia passare le voci.',
    guide,
    settings:
      'È possibile regolare la funzione in “{audio:OP_03}”.\n* Mentre è attiva, alcune impostazioni, come l’equalizzatore, non si possono cambiare.',
  },
  equalizer: {
    question: 'Come si regolano i bassi e gli alti?',
    where:
      'Aprire “{audio:FU_CU_11}”. Scegliere una preimpostazione, oppure regolare le bande e salvare il risultato come impostazione personale.',
    parametric:
      'Usare “{ME_126_01}” per regolazioni rapide o “{ME_127_01}” per impostare nel dettaglio frequenza, guadagno e fattore Q.',
    sharing:
      'Il menu in alto a destra in “{ME_127_01}” offre “{ME_131_03}” e “{ME_131_04}”, con cui si possono scambiare le impostazioni tramite codici 2D.',
    sampleRate: '* {ME_128}',
  },
  balance: {
    question: 'Si può regolare il bilanciamento tra sinistra e destra?',
    answer:
      'Sì. Aprire “{audio:FU_CU_12}” e spostare il cursore verso il lato che deve suonare più forte. “{BU_29}” lo riporta al centro.',
  },
  volumeSteps: {
    question: 'Il volume cambia troppo a ogni pressione',
    answer:
      'Aprire “{audio:FU_CU_23}” e scegliere 32 o 64 livelli anziché 16. Più sono i livelli, più piccola è ogni variazione.',
  },
  sidetone: {
    question: 'Si può sentire la propria voce durante le chiamate?',
    answer:
      'Sì. Attivare “{audio:OP_33}”. Durante le chiamate il microfono fa sentire la propria voce e i suoni circostanti.',
  },
  multipoint: {
    question: 'Si possono collegare due dispositivi contemporaneamente?',
    intro:
      'Sì. Ad esempio, si può ascoltare musica dal computer e continuare a ricevere le chiamate del telefono.',
    managed:
      '1. Aprire “{system:FU_CU_18}” e toccare “{BU_41}”.\n2. Selezionare “{model}” nelle impostazioni Bluetooth del secondo dispositivo.',
    byHand:
      '1. Abbinare il prodotto ai due dispositivi, uno dopo l’altro.\n2. Mentre è collegato a uno, selezionare “{model}” nelle impostazioni Bluetooth dell’altro.',
    oneAtATime:
      '* Riproduce un solo dispositivo alla volta. Metterlo in pausa prima di avviare la riproduzione sull’altro.',
  },
  earDetection: {
    question: 'La musica va in pausa o gli auricolari si spengono da soli',
    answer:
      'Gli auricolari rilevano se sono indossati. Possono mettere in pausa la musica quando vengono tolti e spegnersi se non vengono indossati per 30 minuti.\nCiascuna funzione si può disattivare in “{system:FU_CU_13}”.\n* Se succede mentre sono indossati, pulirli e controllare che siano ben inseriti.',
  },
  autoPowerOff: {
    question: 'Gli auricolari si spengono quando non sono collegati',
    answer:
      'Per risparmiare la batteria, si spengono qualche tempo dopo l’interruzione del collegamento. Per lasciarli accesi, disattivare “{system:FU_CU_06}”.',
  },
  touchSensors: {
    question: 'I sensori tattili reagiscono troppo facilmente o per nulla',
    answer:
      'Aprire “{system:FU_CU_19}”. Qui si può cambiare la sensibilità o disattivare i sensori.\n* Toccare il centro del sensore con il dito asciutto. Con i guanti potrebbe non rispondere.',
  },
  buttonSpeed: {
    question: 'Le pressioni doppie e triple non vengono riconosciute',
    answer:
      'Aprire “{system:FU_CU_25}” e selezionare “{OP_57_01}”. Il prodotto attende così più a lungo la pressione successiva.',
  },
  ldac: {
    question: 'Come si ascolta in LDAC?',
    answer:
      'Occorre un telefono Android che supporti LDAC. Su iPhone non è disponibile.\n1. Selezionare LDAC in “{audio:FU_CU_02}”.\n2. Se le impostazioni Bluetooth del telefono mostrano un’opzione per LDAC o l’audio HD, attivarla.\n3. Riprodurre musica e controllare “{ME_031_02_01}” nell’app.\n* {ME_228_02}',
  },
  spatialAudio: {
    question: 'Come si configura 360 Reality Audio?',
    answer:
      'Aprire “{audio:360 Reality Audio}” e seguire le istruzioni. La forma delle orecchie viene misurata dalle foto e il risultato serve a ottimizzare un servizio musicale supportato.\n* La voce compare solo sui telefoni con fotocamera e connessi a Internet.\n* I servizi musicali possono essere a pagamento.',
  },
  leftUpdate: {
    question: 'Il lato L non si collega durante l’aggiornamento del firmware',
    intro:
      'I due auricolari vengono aggiornati uno dopo l’altro, quindi il lato L va abbinato da solo.',
    putBack: '1. {ME_FW_16}',
    threeTimes: '2. {ME_FW_17}',
    hold: '2. {ME_FW_32}',
    quickly: '2. {ME_FW_36}',
    takeOut:
      '3. {ME_FW_18}\n4. Nelle impostazioni Bluetooth del telefono, abbinare il nome indicato dall’app, quindi tornare all’app e toccare “{BU_09}”.',
    alone:
      '1. {ME_FW_46_02}\n2. Nelle impostazioni Bluetooth del telefono, abbinare il nome che inizia con “L_”, quindi tornare all’app e toccare “{BU_09}”.',
    reserved: '* {ME_FW_33}',
  },
  noUpdate: {
    question: 'Perché l’app non propone aggiornamenti del firmware?',
    answer:
      'Il firmware di {model} non può essere aggiornato con questa app. Non è un guasto e non occorre fare nulla.',
  },
  endOfSupport: {
    question: 'Che cosa significa “{ME_267_01}”?',
    answer:
      'Il supporto di {model} in questa app è terminato a marzo 2025. Il prodotto si può ancora usare con l’app, ma il funzionamento non è più garantito. L’ascolto via Bluetooth non ne risente.\nPer nascondere l’avviso, selezionare “{ME_155}” prima di chiuderlo.',
  },
};
