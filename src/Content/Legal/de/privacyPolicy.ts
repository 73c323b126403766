/*
 * Builds the German privacy policy as one finished string, with the maker's name and support site
 * filled in from `maker` when the module is first evaluated. `PrivacyPolicyTexts` hands it on as
 * it is: unlike the licence, it gets no date line and no closing line break. There is one text and
 * one version for Android and iOS, so differences between the two systems are explained in the
 * wording itself, as for the location access that older Android versions demand and for the usage
 * reports on iPhones.
 */
import { maker } from '../maker';

/**
 * The text makes promises about how the app behaves, so a change to the code can make it untrue:
 * recorded places stay on the phone, ear photos are deleted at the next start, and a call test
 * recording is replaced by the next one. Section 12 also promises that a new policy is shown at
 * the next start, which needs a new `version` in `PrivacyPolicyTexts`. Sections are cited by
 * number: 6 points to 2, and 11 points to 2, 4 and 9. `\t` becomes a real tab after each number,
 * and section 2 announces three kinds of data, matching (1) to (3).
 */
export const privacyPolicy = `Datenschutzrichtlinie

${maker.name} („wir“) achtet Ihre Privatsphäre. Diese Richtlinie erklärt, welche Daten die App „Norvek | Quellin“ (die „App“) verarbeitet, warum sie das tut und welche Wahl Sie haben.

1.\tGeltungsbereich dieser Richtlinie
Diese Richtlinie gilt für die App unter Android und iOS. Sie gilt nicht für unsere Websites und nicht für Apps und Dienste anderer Unternehmen, die Sie aus der App öffnen. Diese haben eigene Richtlinien. Für die hier beschriebene Datenverarbeitung ist Norvek verantwortlich, sofern kein anderes Unternehmen genannt ist.

2.\tErhobene Daten und Zwecke der Verwendung
Sie benötigen kein Konto, und die App fragt weder nach Ihrem Namen noch nach Kontaktdaten. Sie verarbeitet drei Arten von Daten.
(1)\tInformationen über Ihr Smartphone
Betriebssystem und dessen Version, Sprachcode, Land oder Region und Zeitzone. Die App verwendet sie, um in Ihrer Sprache zu erscheinen und anzubieten, was in Ihrem Land verfügbar ist. Wenn Sie der Datenfreigabe zugestimmt haben, ermitteln wir damit außerdem, auf welchen Smartphones die App verbessert werden muss.
(2)\tAktueller Standort
Wenn Sie die Produktsuche einschalten, zeichnet die App auf, wo sich Ihr Smartphone befindet, wenn Ihr Produkt verbunden oder getrennt wird, außer Reichweite gerät oder zurückkehrt, auch während die App im Hintergrund läuft. So können Sie das Produkt wiederfinden. Die Aufzeichnungen bleiben auf Ihrem Smartphone und werden nicht an uns gesendet. Ältere Android-Versionen verlangen den Zugriff auf Ihren Standort auch, bevor die App nach Bluetooth-Geräten suchen kann. Zu diesem Zweck zeichnet die App Ihren Standort nicht auf.
(3)\tNutzung der Funktionen der App
Wenn Sie der Datenfreigabe zugestimmt haben, erhalten wir Nutzungsstatistiken: das Modell Ihres Produkts, die Funktionen und Einstellungen, die Sie nutzen, etwa Rauschunterdrückung, Equalizer und Timer, und die Wörter, nach denen Sie in den häufig gestellten Fragen suchen. Wir erkennen daran, welche Funktionen hilfreich und welche schwer zu bedienen sind, und verbessern unsere Apps und Produkte. Namen, Kontaktdaten, Standorte, Fotos oder Aufnahmen erheben wir dabei nicht. Bitte geben Sie solche Angaben nicht in die Suche ein.

3.\tRechtsgrundlage
Nutzungsstatistiken erheben wir nur mit Ihrer Einwilligung. Standort, Kamera und Mikrofon verwendet die App nur für Funktionen, die Sie wählen, und erst nachdem Sie es auf Ihrem Smartphone erlaubt haben. Die Kamera dient dazu, Ihre Ohren zu fotografieren und Equalizer-Einstellungen aus einem 2D-Code zu lesen, das Mikrofon dazu, zu testen, wie Sie bei Anrufen klingen. Andere Daten verarbeiten wir, wenn die App die von Ihnen gewünschte Funktion sonst nicht bereitstellen könnte oder das Gesetz es verlangt. Wenn Sie die Einwilligung in die Datenfreigabe verweigern oder widerrufen, stehen Ihnen weiterhin alle Funktionen der App zur Verfügung.

4.\tWeitergabe von Daten an Dritte
Wir verkaufen Ihre Daten nicht. Sie gelangen nur in diesen Fällen an andere:
• Ein Analysedienstleister speichert Nutzungsstatistiken und wertet sie für uns aus. Er weist jeder Installation der App eine zufällige Kennung zu.
• Wenn Sie Ihre Ohren für 360 Reality Audio messen lassen, werden die Fotos Ihrer Ohren und Ihr Ländercode an den Server von Rudi gesendet, der Ihre Messdaten berechnet. Wir speichern, analysieren und verwenden die Fotos nicht. Rudi behandelt sie nach seinen eigenen Bedingungen.
• Wenn Sie danach eine Musik-App optimieren, werden Ihre Messdaten zum Abruf durch diese App auf dem Server abgelegt, unter einer Kennung, die aus der Bluetooth-Adresse Ihres Produkts berechnet wird. Die Musik-App erhält keine Fotos.
• Wenn Sie einen gespeicherten Standort auf einer Karte ansehen, erhält der Kartendienst diesen Standort. Die Karte von Google meldet Google außerdem ihre Nutzung und ihre Abstürze, mit Angaben zum Telefon, unabhängig von Ihrer Wahl unter „Datenfreigabe“.
• Wenn die App einen 2D-Code liest oder Ihr Gesicht sucht, wertet Software von Google die Bilder auf Ihrem Telefon aus. Auf iPhones meldet sie Google, wie sie genutzt wird und wie gut sie arbeitet, mit einer zufälligen Kennung und Angaben zum Telefon, unabhängig von Ihrer Wahl unter „Datenfreigabe“. Bilder sendet sie nicht.
• Wenn die App Updates oder andere Inhalte herunterlädt, erhält der Server wie bei jeder Internetverbindung Ihre IP-Adresse.
• Wir legen Daten offen, wenn wir gesetzlich dazu verpflichtet sind.
Die hier genannten Unternehmen können Daten außerhalb Ihres Landes verarbeiten. Wo das Gesetz es verlangt, sichern wir solche Übermittlungen durch geeignete Verträge ab.

5.\tSicherheit
Die App sendet Daten über verschlüsselte Verbindungen. Daten auf Ihrem Smartphone sind durch dessen eigene Sicherheitsfunktionen geschützt; verwenden Sie daher bitte eine Bildschirmsperre. Auf die Nutzungsstatistiken hat nur Zugriff, wer sie für seine Arbeit benötigt. Sollten Daten, die wir über Sie gespeichert haben, trotz dieser Maßnahmen anderen bekannt werden, informieren wir Sie und die Behörden, wie das Gesetz es verlangt.

6.\tSpeicherdauer
Wir bewahren Nutzungsstatistiken nur so lange auf, wie es die Zwecke in Abschnitt 2 erfordern, und löschen sie dann oder anonymisieren sie vollständig. Gespeicherte Standorte und Einstellungen bleiben auf Ihrem Smartphone, bis sie ersetzt werden oder Sie die App löschen. Fotos Ihrer Ohren werden beim nächsten Start der App von Ihrem Smartphone gelöscht. Messdaten auf dem Server bleiben dort, bis eine spätere Messung sie ersetzt oder Sie uns um ihre Löschung bitten. Eine Aufnahme aus dem Anruftest verlässt Ihr Smartphone nie und wird durch die nächste ersetzt.

7.\tKinder
Die App richtet sich nicht an Kinder. Wenn Sie jünger als 16 Jahre sind oder das Alter noch nicht erreicht haben, ab dem Sie in Ihrem Land selbst einwilligen können, lassen Sie bitte Ihre Eltern oder Ihren gesetzlichen Vertreter über die Datenfreigabe entscheiden. Erfahren wir, dass wir Daten eines Kindes ohne die erforderliche Einwilligung erhalten haben, löschen wir sie.

8.\tIhre Rechte
Sie können Ihre Einwilligung jederzeit im Menü der App unter „Datenfreigabe“ widerrufen und die Aufzeichnung von Standorten unter „Produktsuche“ ausschalten. Je nach dem für Sie geltenden Recht können Sie von uns außerdem Auskunft über Ihre Daten, deren Berichtigung, Löschung oder Übertragung an einen anderen Anbieter oder die Einschränkung ihrer Verwendung verlangen und der Verwendung widersprechen. Da Nutzungsstatistiken nicht erkennen lassen, wer Sie sind, benötigen wir möglicherweise weitere Angaben, um Ihre Daten zu finden. Wir beantworten Anfragen kostenlos und innerhalb eines Monats, sofern das Gesetz für eine schwierige Anfrage nicht mehr Zeit einräumt.

9.\tKontakt
Bei Fragen zu dieser Richtlinie und zur Ausübung Ihrer Rechte erreichen Sie uns über unsere Support-Website:
${maker.supportSite}

10.\tDatenschutzbehörden
Wenn Sie der Ansicht sind, dass wir Ihre Daten rechtswidrig verarbeiten, können Sie sich bei der Datenschutzbehörde Ihres Wohnorts, Ihres Arbeitsplatzes oder des Orts des Vorfalls beschweren. Wir würden uns freuen, wenn Sie uns zuvor Gelegenheit geben, Ihnen zu helfen.

11.\tKunden in Kalifornien
Wenn Sie in Kalifornien leben, haben Sie das Recht, zu erfahren, welche personenbezogenen Informationen wir erheben, verwenden und offenlegen, sie berichtigen oder löschen zu lassen und wegen der Ausübung dieser Rechte nicht benachteiligt zu werden. Die Abschnitte 2 und 4 nennen diese Informationen und ihre Empfänger. Im Sinne des kalifornischen Rechts handelt es sich um Kennungen, Informationen über Ihre Nutzung einer App und, wenn Sie die betreffenden Funktionen nutzen, um Standortdaten und Fotos Ihrer Ohren. Wir verkaufen sie nicht und geben sie nicht für dienstübergreifende Werbung weiter. Sie oder eine von Ihnen bevollmächtigte Person können Anfragen an den Kontakt in Abschnitt 9 richten.

12.\tAllgemeine Bestimmungen
Wir können diese Richtlinie ändern, wenn sich die App oder die Rechtslage ändert. Die App zeigt Ihnen die neue Fassung beim nächsten Start an und fragt Sie erneut nach der Datenfreigabe. Die aktuelle Fassung können Sie jederzeit im Menü der App unter „Datenschutzrichtlinie“ lesen. Wo das Gesetz Ihre Einwilligung verlangt, holen wir sie ein, bevor wir bereits erhaltene Daten für einen neuen Zweck verwenden. Gibt Ihnen das Recht Ihres Landes weitere Rechte, schränkt diese Richtlinie sie nicht ein.`;
