/**
 * Holds the Italian firmware update notice as a constant string with the same nine lines, in the
 * same order, as the French one. That match lets a translator compare the two line by line, so a
 * point added or moved in one belongs in the other. The string ends without a newline.
 */
export const fwUpdateCaution = `Attenzione
・L’aggiornamento può richiedere fino a 30 minuti su un telefono Android
e fino a 90 minuti su un iPhone.
・Prima di iniziare, caricare bene il prodotto e il telefono. L’aggiornamento non parte se la batteria del prodotto è quasi scarica.
・Tenere il prodotto vicino al telefono e lasciare questa app aperta sullo schermo fino al termine dell’aggiornamento.
・Durante l’aggiornamento non spegnere il prodotto, il telefono o la sua funzione Bluetooth. Riporre gli auricolari nella custodia di ricarica, o estrarli, solo quando lo chiede l’app.
・Durante l’aggiornamento non riprodurre musica, non effettuare chiamate e non usare altri dispositivi Bluetooth. L’audio del prodotto potrebbe interrompersi per qualche tempo.
・Se l’aggiornamento viene interrotto, il prodotto potrebbe non funzionare correttamente finché non lo si ripete. In tal caso seguire le istruzioni dell’app.
・Alcune impostazioni del prodotto potrebbero tornare ai valori predefiniti. Al termine dell’aggiornamento non è possibile tornare al firmware precedente.`;
