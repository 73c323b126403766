/*
 * Builds the Italian privacy policy as one exported string that is plain text, with no markup. The
 * maker's name and support site are read from the shared maker object and put into the text once,
 * when the module loads, so the export is a finished string and not a function to call. The name
 * opens the first sentence and the site address stands alone on the last line of section 9. The
 * postal address held by the same object is not used here. Everything else, section numbers and
 * bullets included, is typed by hand inside the template literal.
 */
import { maker } from '../maker';

/**
 * Line breaks and blank lines in the literal reach the reader as they stand, and each \t becomes a
 * real tab, so "1.\tAmbito" gives "1.", a tab and "Ambito". A backtick or a dollar sign followed
 * by an opening brace would need escaping in the prose. Sections refer to each other by number: 6
 * points to 2, and 11 points to 2, 4 and 9, so inserting or moving a section means correcting
 * those references too. Quoted labels such as “Condivisione dati”, used in sections 4 and 8, send
 * the user to a menu entry and must keep the same wording throughout.
 */
export const privacyPolicy = `Informativa sulla privacy

${maker.name} (“noi”) rispetta la privacy degli utenti. La presente informativa spiega quali dati tratta l’app “Norvek | Quellin” (l’“App”), per quali motivi e quali scelte ha l’utente.

1.\tAmbito della presente informativa
La presente informativa si applica all’App su Android e iOS. Non si applica ai nostri siti web né alle app e ai servizi di altre società aperti dall’App, che hanno informative proprie. Norvek è titolare del trattamento dei dati qui descritto, salvo ove sia indicata un’altra società.

2.\tDati raccolti e finalità
Non serve un account, e l’App non chiede né il nome né i recapiti. Tratta tre tipi di dati.
(1)\tInformazioni sul telefono
Sistema operativo e relativa versione, codice della lingua, paese o regione e fuso orario. L’App li usa per apparire nella lingua dell’utente e offrire ciò che è disponibile nel suo paese. Se l’utente ha acconsentito alla condivisione dei dati, li usiamo anche per capire su quali telefoni l’App va migliorata.
(2)\tPosizione attuale
Se si attiva Cerca prodotto, l’App registra dove si trova il telefono quando il prodotto si collega, si disconnette, esce dalla portata o vi rientra, anche mentre l’App è in background. In questo modo è possibile ritrovare il prodotto. Le registrazioni restano sul telefono e non ci vengono inviate. Le versioni meno recenti di Android chiedono di consentire l’accesso alla posizione anche perché l’App possa cercare dispositivi Bluetooth. L’App non registra la posizione a tale scopo.
(3)\tUso delle funzioni dell’App
Se l’utente ha acconsentito alla condivisione dei dati, riceviamo statistiche d’uso: il modello del prodotto, le funzioni e le impostazioni usate, come la cancellazione del rumore, l’equalizzatore e i timer, e le parole cercate nelle FAQ. Le usiamo per vedere quali funzioni sono utili e quali difficili da usare, e per migliorare le nostre app e i nostri prodotti. Con esse non raccogliamo nomi, recapiti, posizioni, foto o registrazioni. Si prega di non inserire dati di questo tipo nella ricerca delle FAQ.

3.\tBase giuridica
Raccogliamo statistiche d’uso solo con il consenso dell’utente. L’App usa la posizione, la fotocamera e il microfono solo per le funzioni scelte dall’utente e solo dopo che questi lo ha consentito sul telefono. La fotocamera serve a fotografare le orecchie e a leggere le impostazioni dell’equalizzatore da un codice 2D, il microfono a provare come si sente la voce nelle chiamate. Trattiamo altri dati quando senza di essi l’App non potrebbe fornire la funzione richiesta o quando lo impone la legge. Se il consenso alla condivisione dei dati viene negato o revocato, tutte le funzioni dell’App restano disponibili.

4.\tComunicazione dei dati a terzi
Non vendiamo i dati degli utenti. Essi giungono ad altri solo in questi casi:
• Un fornitore di servizi di analisi conserva ed elabora per noi le statistiche d’uso. Assegna un identificativo casuale a ogni installazione dell’App.
• Se si fanno misurare le orecchie per 360 Reality Audio, le foto delle orecchie e il codice del paese vengono inviati al server di Rudi, che calcola i dati della misurazione. Noi non conserviamo, analizziamo né usiamo le foto. Rudi le tratta secondo le proprie condizioni.
• Se poi si ottimizza un’app musicale, i dati della misurazione vengono depositati sul server perché tale app li prelevi, con un identificativo calcolato dall’indirizzo Bluetooth del prodotto. L’app musicale non riceve alcuna foto.
• Quando si guarda su una mappa una posizione salvata, il servizio di mappe riceve tale posizione. La mappa di Google comunica inoltre a Google il suo utilizzo e i suoi arresti anomali, con informazioni sul telefono, qualunque sia la scelta fatta alla voce “Condivisione dati”.
• Quando l’App legge un codice 2D o cerca il volto, un software di Google elabora le immagini sul telefono. Sugli iPhone comunica a Google come viene usato e come funziona, con un identificativo casuale e informazioni sul telefono, qualunque sia la scelta fatta alla voce “Condivisione dati”. Non invia immagini.
• Quando l’App scarica aggiornamenti o altri contenuti, il server riceve l’indirizzo IP, come in ogni connessione a Internet.
• Comunichiamo dati quando la legge ci obbliga a farlo.
Le società qui indicate possono trattare i dati al di fuori del paese dell’utente. Ove la legge lo richieda, tuteliamo tali trasferimenti con contratti adeguati.

5.\tSicurezza
L’App invia i dati tramite connessioni cifrate. I dati sul telefono sono protetti dalle funzioni di sicurezza del telefono stesso; si prega quindi di usare un blocco schermo. Alle statistiche d’uso accede solo chi ne ha bisogno per il proprio lavoro. Se, nonostante queste misure, dati in nostro possesso dovessero divenire noti ad altri, informiamo l’utente e le autorità come previsto dalla legge.

6.\tPeriodo di conservazione
Conserviamo le statistiche d’uso solo per il tempo richiesto dalle finalità della sezione 2, poi le cancelliamo o le rendiamo del tutto anonime. Le posizioni e le impostazioni salvate restano sul telefono finché non vengono sostituite o l’App non viene eliminata. Le foto delle orecchie vengono cancellate dal telefono all’avvio successivo dell’App. I dati della misurazione restano sul server finché una nuova misurazione non li sostituisce o l’utente non ce ne chiede la cancellazione. Una registrazione fatta nel Test di chiamata non lascia mai il telefono e viene sostituita dalla successiva.

7.\tMinori
L’App non è rivolta ai bambini. Chi ha meno di 16 anni, o non ha raggiunto l’età per prestare da sé il consenso nel proprio paese, è pregato di chiedere a un genitore o al tutore di decidere sulla condivisione dei dati. Se veniamo a sapere di aver ricevuto i dati di un minore senza il consenso necessario, li cancelliamo.

8.\tDiritti dell’utente
È possibile revocare il consenso in qualsiasi momento alla voce “Condivisione dati” del menu dell’App e disattivare la registrazione delle posizioni alla voce “Cerca prodotto”. A seconda della legge applicabile, l’utente può inoltre chiederci l’accesso ai propri dati, la loro rettifica, cancellazione o portabilità verso un altro fornitore o la limitazione del loro uso, e può opporsi al loro uso. Poiché le statistiche d’uso non rivelano l’identità dell’utente, potremmo aver bisogno di altre informazioni per trovare le sue. Rispondiamo alle richieste gratuitamente ed entro un mese, salvo che la legge conceda più tempo per una richiesta complessa.

9.\tContatti
Per domande sulla presente informativa e per esercitare i propri diritti, si prega di contattarci tramite il nostro sito di assistenza:
${maker.supportSite}

10.\tAutorità per la protezione dei dati
Se ritiene che trattiamo i suoi dati in modo illecito, l’utente può presentare reclamo all’autorità per la protezione dei dati del luogo in cui vive o lavora, o in cui si è verificato il fatto. Saremmo lieti di avere prima la possibilità di aiutarlo.

11.\tClienti in California
Chi vive in California ha il diritto di sapere quali informazioni personali raccogliamo, usiamo e comunichiamo, di farle rettificare o cancellare e di non subire un trattamento peggiore per aver esercitato tali diritti. Le sezioni 2 e 4 elencano queste informazioni e i loro destinatari. Nei termini della legge californiana, si tratta di identificativi, informazioni sull’uso di un’app e, se si usano le funzioni interessate, dati di geolocalizzazione e foto delle orecchie. Non le vendiamo e non le condividiamo per pubblicità tra servizi diversi. L’utente, o una persona da lui autorizzata, può inviare le richieste al contatto della sezione 9.

12.\tDisposizioni generali
Possiamo modificare la presente informativa quando cambiano l’App o la legge. L’App mostra la nuova versione all’avvio successivo e chiede di nuovo il consenso alla condivisione dei dati. La versione in vigore è consultabile in qualsiasi momento alla voce “Informativa sulla privacy” del menu dell’App. Ove la legge richieda il consenso, lo chiediamo prima di usare per una nuova finalità dati già ricevuti. Se la legge del suo paese riconosce all’utente ulteriori diritti, la presente informativa non li limita.`;
