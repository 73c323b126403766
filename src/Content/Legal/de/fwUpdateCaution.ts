/**
 * Warns German-speaking users about what can go wrong in a firmware update; LegalTexts.ts passes
 * the string on unchanged, so its line breaks are part of the message: the one after “30 Minuten”
 * splits the first point over two lines, and indenting the lines to suit the code would add spaces
 * to the text.
 */
export const fwUpdateCaution = `Achtung
・Das Update kann auf einem Android-Smartphone bis zu 30 Minuten
und auf einem iPhone bis zu 90 Minuten dauern.
・Laden Sie das Produkt und Ihr Smartphone vorher gut auf. Bei niedrigem Akkustand des Produkts startet das Update nicht.
・Lassen Sie das Produkt nahe bei Ihrem Smartphone und diese App auf dem Bildschirm geöffnet, bis das Update abgeschlossen ist.
・Schalten Sie während des Updates weder das Produkt noch Ihr Smartphone oder dessen Bluetooth-Funktion aus. Legen Sie Ohrhörer nur dann in das Ladegehäuse oder nehmen Sie sie heraus, wenn die App Sie dazu auffordert.
・Hören Sie während des Updates keine Musik, telefonieren Sie nicht und verwenden Sie keine anderen Bluetooth-Geräte. Der Ton des Produkts kann zeitweise aussetzen.
・Wird das Update unterbrochen, funktioniert das Produkt möglicherweise erst wieder richtig, wenn Sie das Update wiederholen. Folgen Sie in diesem Fall den Anweisungen in der App.
・Einige Einstellungen des Produkts werden möglicherweise zurückgesetzt. Nach dem Update können Sie nicht zur früheren Firmware zurückkehren.`;
