/**
 * Supplies the Italian end-user licence as a contract text and a separate sentence on when it
 * takes effect, under the same two export names as the French module. Code can therefore switch
 * language by switching module, without knowing which one it received. Both values are fixed when
 * the module loads and depend on no other module. The contract keeps the twelve articles and the
 * paragraph numbering of the French text, which makes it possible to compare the two clause by
 * clause.
 */
export const licence = `Contratto di licenza con l’utente finale del software
Il presente Contratto di licenza con l’utente finale del software (il “Contratto”) è stipulato tra l’utente e Norvek e stabilisce le condizioni d’uso dell’app “Norvek | Quellin”. Si prega di leggerlo prima di usare l’app. Se non lo accetta, l’utente non deve usare l’app e deve eliminarla dal proprio telefono.

Articolo 1 (Definizioni)
Nel presente Contratto i seguenti termini hanno il significato qui indicato.
(1) Per “Software” si intende l’app “Norvek | Quellin” per smartphone, con i testi, le immagini, i suoni e i dati in essa contenuti o scaricati tramite essa, e ogni versione successiva fornita da Norvek.
(2) Per “Prodotto” si intendono auricolari, cuffie, auricolari con archetto da collo o altoparlanti a marchio Norvek supportati dal Software.
(3) Per “Firmware” si intende il software integrato in un Prodotto che ne consente il funzionamento, con la relativa guida vocale e ogni versione successiva fornita da Norvek.
(4) Per “Servizi” si intendono i servizi online usati dal Software, siano essi gestiti da Norvek o da un’altra società.

Articolo 2 (Ambito di applicazione)
1. Il presente Contratto si applica a ogni uso del Software. L’utente lo accetta toccando “OK” quando il Software glielo mostra.
2. Finché l’utente rispetta il presente Contratto, Norvek gli concede gratuitamente il diritto non esclusivo e non trasferibile di installare il Software su smartphone di sua proprietà o sotto il suo controllo e di usarlo su di essi con i propri Prodotti per scopi personali.
3. Norvek concede all’utente lo stesso diritto d’uso sul Firmware, ma solo nel Prodotto per cui è stato realizzato. A differenza del diritto di usare il Software, esso è legato al Prodotto: se l’utente cede il Prodotto a un’altra persona, anche il diritto passa a quest’ultima.
4. Il presente Contratto si applica anche quando l’utente usa il Software con un Prodotto di un’altra persona. Le impostazioni di tale Prodotto possono essere modificate solo con il consenso di quest’ultima.
5. Alcune funzioni richiedono l’accesso a parti dello smartphone, come Bluetooth, posizione, fotocamera, microfono o notifiche. L’utente decide sul proprio smartphone se consentirlo. Senza tale accesso le funzioni interessate non sono disponibili.
6. Se è minorenne secondo la legge del luogo in cui vive, l’utente può usare il Software solo con il consenso di un genitore o del tutore.
7. Norvek fornisce il presente Contratto in più lingue. All’utente si applica la versione che il Software gli ha mostrato al momento dell’accettazione.

Articolo 3 (Modifiche)
1. Norvek può modificare il presente Contratto in caso di cambiamenti della legge, del Software o dei Servizi, o per altro giustificato motivo.
2. Norvek pubblica il Contratto modificato con una nuova versione del Software, che lo mostra all’utente all’avvio successivo. Il Contratto modificato si applica all’utente dal momento in cui lo accetta.
3. Se non accetta un Contratto modificato, l’utente non può continuare a usare il Software. Restano invariate le funzioni del Prodotto che operano senza il Software.

Articolo 4 (Limitazioni d’uso)
1. All’utente è vietato quanto segue, salvo che la legge gliene riconosca il diritto in modo inderogabile.
(1) Copiare, modificare o adattare il Software o il Firmware oltre quanto consentito dal presente Contratto.
(2) Decompilare o disassemblare il Software o il Firmware, o tentare in altro modo di ottenerne il codice sorgente.
(3) Vendere, noleggiare, prestare, concedere in sublicenza o distribuire il Software o il Firmware, o metterli a disposizione di altri tramite una rete.
(4) Rimuovere o alterare note sul diritto d’autore, marchi o altre indicazioni di titolarità presenti nel Software o nel Firmware.
(5) Installare in un Prodotto un Firmware alterato, aggirare misure di sicurezza o disturbare il funzionamento dei Servizi.
(6) Usare il Software in violazione della legge o dei diritti altrui, ad esempio seguendo la posizione di un’altra persona, registrandola o fotografandola senza il suo consenso.
2. Il Software e il Prodotto vanno usati con attenzione per sé e per l’ambiente circostante. Non usare il Software alla guida o in bicicletta. Non fare affidamento sulle funzioni di ascolto dell’ambiente di un Prodotto per sentire il traffico, gli avvisi o gli annunci. L’ascolto prolungato ad alto volume può danneggiare l’udito, anche quando il volume è stato aumentato con l’equalizzatore.

Articolo 5 (Proprietà intellettuale)
1. Il Software e il Firmware sono concessi in licenza, non venduti. Tutti i diritti d’autore, i brevetti, i marchi e gli altri diritti su di essi appartengono a Norvek o ai suoi licenzianti, e l’utente non riceve diritti diversi da quelli indicati nel presente Contratto.
2. I paesaggi sonori e gli altri suoni riprodotti o scaricati tramite il Software sono destinati all’ascolto personale. L’utente non può registrarli, pubblicarli, eseguirli in pubblico né usarli in opere proprie.
3. Il presente Contratto non conferisce alcun diritto di usare nomi, loghi o marchi di Norvek o di terzi.
4. Se l’utente invia a Norvek suggerimenti sul Software o su un Prodotto, Norvek può usarli senza limitazioni e senza compenso.
5. Alcune parti del Software e del Firmware sono fornite da terzi con licenze proprie, comprese licenze open source. Tali licenze si applicano a queste parti e prevalgono sul presente Contratto.

Articolo 6 (Esclusione di garanzia e limitazione di responsabilità)
1. Il Software, il Firmware fornito tramite esso e i Servizi di Norvek sono forniti gratuitamente e così come sono. Nei limiti consentiti dalla legge, Norvek non garantisce che siano privi di difetti, idonei a uno scopo particolare o sempre disponibili. La garanzia ricevuta con il Prodotto resta invariata.
2. Le funzioni disponibili dipendono dal Prodotto, dal suo Firmware, dallo smartphone, dal suo sistema operativo e dal paese in cui si trova l’utente. Norvek non garantisce che il Software funzioni con ogni smartphone o insieme a ogni altra app.
3. I luoghi che il Software mostra per un Prodotto sono quelli in cui si trovava lo smartphone al momento della registrazione e possono essere imprecisi o mancare. L’avviso per un Prodotto dimenticato può arrivare in ritardo, senza motivo o non arrivare affatto. Norvek non garantisce che un Prodotto venga ritrovato con l’aiuto del Software.
4. Norvek non è responsabile dei servizi, delle app e dei siti web di altre società raggiunti tramite il Software, come mappe, servizi musicali e assistenti vocali. A essi si applicano le condizioni di tali società.
5. Se Norvek causa all’utente un danno in relazione al Software, al Firmware o ai Servizi per colpa non grave, risponde solo del danno diretto che normalmente ne deriva e solo fino al prezzo pagato per il Prodotto interessato. In tal caso non risponde del mancato guadagno, della perdita di dati o dei danni dovuti a circostanze particolari.
6. Il comma 5 non si applica ai danni causati da Norvek con dolo o colpa grave, né in caso di morte o lesioni personali. Nulla nel presente Contratto esclude o limita una responsabilità che la legge non consente di escludere o limitare. Se l’utente è un consumatore, restano salvi i suoi diritti di legge.

Articolo 7 (Connessione a Internet)
1. Alcune funzioni del Software richiedono una connessione a Internet, tra cui gli aggiornamenti del firmware, il download di paesaggi sonori, le mappe, i manuali e la misurazione delle orecchie per 360 Reality Audio. L’utente procura la connessione e ne sostiene il costo. I download possono essere di grandi dimensioni e i dati mobili costosi, soprattutto all’estero; Norvek consiglia quindi il Wi-Fi.
2. Le foto per la misurazione delle orecchie sono elaborate da un Servizio di un’altra società, al quale si applicano le condizioni di quest’ultima. Se non lo desidera, l’utente non deve usare la misurazione. Tutte le altre funzioni operano anche senza.
3. Norvek può modificare, sospendere o cessare un Servizio, ad esempio per manutenzione o quando la società che lo fornisce lo cessa. Se ciò è programmato e incide in modo sensibile sull’utente, Norvek ne dà avviso per tempo nel Software o sul proprio sito web.
4. Il trattamento dei dati personali è descritto nell’Informativa sulla privacy, consultabile nel Software in qualsiasi momento.

Articolo 8 (Aggiornamenti del Software)
1. Norvek può fornire nuove versioni del Software tramite lo store da cui è stato ottenuto, per correggere difetti, migliorare la sicurezza o aggiungere, modificare o rimuovere funzioni. A seconda delle impostazioni dello smartphone, esse vengono installate automaticamente. Norvek non è tenuta a fornire nuove versioni, salvo ove richiesto dalla legge.
2. Le versioni precedenti del Software possono smettere di funzionare con Prodotti, Firmware, sistemi operativi o Servizi più recenti. A sua volta, una nuova versione del Software può richiedere una versione più recente del sistema operativo. Si prega di mantenere aggiornati entrambi.
3. Norvek non è tenuta a supportare senza limiti ogni Prodotto e ogni versione di un sistema operativo. Quando l’assistenza per un Prodotto sta per terminare, il Software ne informa l’utente in anticipo. In seguito l’utente può continuare a usare il Software con quel Prodotto, ma Norvek non ne garantisce il funzionamento.

Articolo 9 (Aggiornamenti del Firmware)
1. Il Software verifica se esiste un Firmware più recente per il Prodotto collegato e lo propone all’utente, che decide se e quando installarlo. Tuttavia alcune funzioni del Software, o il Software nel suo insieme, potrebbero non essere utilizzabili con un Prodotto finché il suo Firmware non è stato aggiornato.
2. Prima di un aggiornamento, leggere le avvertenze mostrate dal Software e seguirle fino al termine. Un aggiornamento interrotto può rendere un Prodotto inutilizzabile finché l’aggiornamento non viene ripetuto o il Prodotto riparato. Se ciò accade perché le avvertenze non sono state seguite, la garanzia del Prodotto potrebbe non coprire la riparazione.
3. Un aggiornamento può modificare le funzioni, il suono o le impostazioni di un Prodotto e non può essere annullato. Norvek consiglia di annotare prima le impostazioni a cui si tiene.
4. Installare solo il Firmware che il Software propone per il proprio Prodotto. Se un Prodotto non funziona correttamente dopo un aggiornamento, seguire i passaggi indicati nelle FAQ o nel manuale utente. Se non sono d’aiuto, contattare Norvek tramite “Richieste” nel menu del Software.

Articolo 10 (Misure in caso di violazione)
1. Se l’utente viola gravemente il presente Contratto, in particolare l’articolo 4, o non pone rimedio a una violazione entro un termine ragionevole dalla richiesta di Norvek, Norvek può porre fine al presente Contratto e al diritto di usare il Software. Finché la violazione perdura, Norvek può inoltre bloccare l’accesso ai propri Servizi. Resta salvo il suo diritto al risarcimento del danno.
2. L’utente può porre fine al presente Contratto in qualsiasi momento eliminando il Software da tutti i propri smartphone. Deve eliminarlo anche quando è Norvek a porre fine al Contratto. Con l’eliminazione vanno perse le impostazioni e le registrazioni che il Software conserva sullo smartphone.
3. Dopo la fine del presente Contratto l’utente può continuare a usare il Firmware installato nel proprio Prodotto. Gli articoli 4, 5, 6, 11 e 12 continuano ad applicarsi.

Articolo 11 (Clausola di salvaguardia)
Se una disposizione del presente Contratto è invalida o inapplicabile, in tutto o in parte, le altre restano in vigore. La disposizione interessata è allora sostituita da quanto previsto dalla legge.

Articolo 12 (Legge applicabile e foro competente)
1. Il presente Contratto è regolato dalla legge giapponese. Non si applica la Convenzione delle Nazioni Unite sui contratti di vendita internazionale di merci.
2. Se non è soddisfatto del Software, l’utente è pregato di contattare prima Norvek tramite “Richieste” nel menu del Software, per trovare una soluzione senza ricorrere al giudice.
3. Per le controversie derivanti dal presente Contratto è competente in via esclusiva, in primo grado, il Tribunale distrettuale di Tokyo.
4. Se l’utente è un consumatore, il presente articolo non lo priva della tutela delle norme inderogabili del paese in cui vive, né del diritto di agire e difendersi davanti ai giudici ivi competenti.`;

/**
 * This sentence gives the same day as its French counterpart, each written out in its own
 * language, so a new date has to be entered in both modules. It is kept outside the contract text,
 * which lets a caller place it above or below. The contract text itself doesn’t state the day, so
 * leaving this string out would leave the reader without it.
 */
export const licenceDate = 'Il presente Contratto si applica dal 26 dicembre 2026.';
