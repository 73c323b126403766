/**
 * Holds the German licence agreement in two pieces, the articles and the closing date line,
 * because on iOS the App Store terms have to stand between them. LegalTexts.ts joins the pieces
 * when the text is read: Android gets articles and date, iOS gets articles, an empty line,
 * `appStoreTerms` and then the date. The articles refer to one another by number: § 10 leaves §§
 * 4, 5, 6, 11 and 12 in force after the end, and § 6 clause 6 makes exceptions to clause 5.
 * Inserting or moving a paragraph therefore means correcting these references too.
 */
export const licence = `Software-Endbenutzervereinbarung
Diese Software-Endbenutzervereinbarung (die „Vereinbarung“) wird zwischen Ihnen und Norvek geschlossen und legt fest, zu welchen Bedingungen Sie die App „Norvek | Quellin“ nutzen dürfen. Bitte lesen Sie sie, bevor Sie die App nutzen. Wenn Sie ihr nicht zustimmen, nutzen Sie die App nicht und löschen Sie sie von Ihrem Smartphone.

§ 1 (Begriffsbestimmungen)
In dieser Vereinbarung haben die folgenden Begriffe die folgende Bedeutung.
(1) „Software“ ist die App „Norvek | Quellin“ für Smartphones mit den Texten, Bildern, Klängen und Daten, die sie enthält oder die über sie heruntergeladen werden, sowie jede spätere Version, die Norvek bereitstellt.
(2) „Produkt“ ist ein Ohrhörer, Kopfhörer, Nackenbügelhörer oder Lautsprecher der Marke Norvek, den die Software unterstützt.
(3) „Firmware“ ist die in ein Produkt eingebaute Software, die es betreibt, mit ihrer Sprachführung und jeder späteren Version, die Norvek bereitstellt.
(4) „Dienste“ sind die Onlinedienste, die die Software nutzt, gleich ob Norvek oder ein anderes Unternehmen sie betreibt.

§ 2 (Geltungsbereich)
1. Diese Vereinbarung gilt für jede Nutzung der Software. Sie nehmen sie an, indem Sie auf „Zustimmen“ tippen, wenn die Software sie Ihnen anzeigt.
2. Solange Sie diese Vereinbarung einhalten, räumt Norvek Ihnen unentgeltlich das nicht ausschließliche und nicht übertragbare Recht ein, die Software auf Smartphones zu installieren, die Ihnen gehören oder über die Sie verfügen, und sie dort mit Ihren Produkten für Ihre persönlichen Zwecke zu nutzen.
3. Dasselbe Nutzungsrecht räumt Norvek Ihnen an der Firmware ein, jedoch nur in dem Produkt, für das sie bestimmt ist. Anders als das Recht zur Nutzung der Software ist es an das Produkt gebunden: Geben Sie das Produkt an eine andere Person weiter, geht es auf diese über.
4. Diese Vereinbarung gilt auch, wenn Sie die Software mit einem Produkt nutzen, das einer anderen Person gehört. Ändern Sie die Einstellungen eines solchen Produkts nur mit deren Einverständnis.
5. Manche Funktionen benötigen Zugriff auf Teile Ihres Smartphones, etwa Bluetooth, Standort, Kamera, Mikrofon oder Benachrichtigungen. Ob Sie ihn erlauben, entscheiden Sie auf Ihrem Smartphone. Ohne ihn stehen die betreffenden Funktionen nicht zur Verfügung.
6. Sind Sie nach dem Recht Ihres Wohnorts minderjährig, dürfen Sie die Software nur mit Zustimmung Ihrer Eltern oder Ihres gesetzlichen Vertreters nutzen.
7. Norvek stellt diese Vereinbarung in mehreren Sprachen bereit. Für Sie gilt die Fassung, die Ihnen die Software bei Ihrer Zustimmung angezeigt hat.

§ 3 (Änderungen)
1. Norvek kann diese Vereinbarung ändern, wenn sich die Rechtslage, die Software oder die Dienste ändern oder ein anderer triftiger Grund vorliegt.
2. Norvek veröffentlicht eine geänderte Vereinbarung mit einer neuen Version der Software, die sie Ihnen beim nächsten Start anzeigt. Die geänderte Vereinbarung gilt für Sie, sobald Sie ihr zugestimmt haben.
3. Stimmen Sie einer geänderten Vereinbarung nicht zu, können Sie die Software nicht weiter nutzen. Die Funktionen Ihres Produkts, die ohne die Software arbeiten, bleiben davon unberührt.

§ 4 (Nutzungsbeschränkungen)
1. Folgendes ist Ihnen untersagt, soweit das Gesetz Ihnen nicht ein Recht dazu gibt, das vertraglich nicht ausgeschlossen werden kann.
(1) Die Software oder die Firmware über das nach dieser Vereinbarung Erlaubte hinaus zu vervielfältigen, zu ändern oder zu bearbeiten.
(2) Die Software oder die Firmware zu dekompilieren oder zu disassemblieren oder auf andere Weise zu versuchen, ihren Quellcode zu erlangen.
(3) Die Software oder die Firmware zu verkaufen, zu vermieten, zu verleihen, unterzulizenzieren, zu verbreiten oder anderen über ein Netzwerk zugänglich zu machen.
(4) Urheberrechtsvermerke, Marken oder andere Rechtehinweise in der Software oder der Firmware zu entfernen oder zu verändern.
(5) Veränderte Firmware in einem Produkt zu installieren, Sicherheitsmaßnahmen zu umgehen oder den Betrieb der Dienste zu stören.
(6) Die Software so zu nutzen, dass Gesetze oder Rechte anderer verletzt werden, etwa indem Sie ohne Einwilligung den Aufenthaltsort einer anderen Person verfolgen, sie aufnehmen oder fotografieren.
2. Achten Sie bei der Nutzung der Software und Ihres Produkts auf sich und Ihre Umgebung. Bedienen Sie die Software nicht beim Auto- oder Radfahren. Verlassen Sie sich nicht darauf, über die Funktionen eines Produkts für Umgebungsgeräusche den Verkehr, Warnungen oder Durchsagen zu hören. Langes Hören bei hoher Lautstärke kann Ihr Gehör schädigen, auch wenn Sie die Lautstärke über den Equalizer angehoben haben.

§ 5 (Geistiges Eigentum)
1. Die Software und die Firmware werden Ihnen lizenziert, nicht verkauft. Alle Urheber-, Patent-, Marken- und sonstigen Rechte daran stehen Norvek oder den Lizenzgebern von Norvek zu, und Sie erhalten nur die in dieser Vereinbarung genannten Rechte.
2. Die Soundscapes und anderen Klänge, die Sie über die Software abspielen oder herunterladen, sind zum eigenen Anhören bestimmt. Sie dürfen sie nicht aufnehmen, veröffentlichen, aufführen oder in eigenen Werken verwenden.
3. Diese Vereinbarung gibt Ihnen kein Recht, Namen, Logos oder Marken von Norvek oder Dritten zu verwenden.
4. Senden Sie Norvek Vorschläge zur Software oder zu einem Produkt, darf Norvek sie uneingeschränkt und ohne Vergütung verwenden.
5. Einige Teile der Software und der Firmware stammen von Dritten und stehen unter eigenen Lizenzen, darunter Open-Source-Lizenzen. Diese Lizenzen gelten für diese Teile und gehen dieser Vereinbarung vor.

§ 6 (Gewährleistungsausschluss und Haftungsbeschränkung)
1. Die Software, die über sie bereitgestellte Firmware und die Dienste von Norvek werden unentgeltlich und in ihrem jeweiligen Zustand bereitgestellt. Soweit gesetzlich zulässig, gewährleistet Norvek nicht, dass sie fehlerfrei, für einen bestimmten Zweck geeignet oder jederzeit verfügbar sind. Die Garantie, die Sie mit Ihrem Produkt erhalten haben, bleibt unberührt.
2. Welche Funktionen Sie nutzen können, hängt von Ihrem Produkt, seiner Firmware, Ihrem Smartphone, dessen Betriebssystem und dem Land ab, in dem Sie sich befinden. Norvek gewährleistet nicht, dass die Software mit jedem Smartphone oder zusammen mit jeder anderen App funktioniert.
3. Die Orte, die die Software für ein Produkt anzeigt, sind die Orte, an denen sich Ihr Smartphone bei der Aufzeichnung befand; sie können ungenau sein oder fehlen. Der Alarm für ein zurückgelassenes Produkt kann verspätet, ohne Anlass oder gar nicht ausgelöst werden. Norvek gewährleistet nicht, dass Sie ein Produkt mithilfe der Software wiederfinden.
4. Norvek ist nicht für Dienste, Apps und Websites anderer Unternehmen verantwortlich, die Sie über die Software erreichen, etwa Karten, Musikdienste und Sprachassistenten. Für sie gelten die Bedingungen dieser Unternehmen.
5. Fügt Norvek Ihnen im Zusammenhang mit der Software, der Firmware oder den Diensten durch nicht grobe Fahrlässigkeit einen Schaden zu, haftet Norvek nur für den unmittelbaren Schaden, der gewöhnlich daraus entsteht, und nur bis zur Höhe des Preises, den Sie für das betreffende Produkt bezahlt haben. Für entgangenen Gewinn, Datenverlust und Schäden aufgrund besonderer Umstände haftet Norvek in diesem Fall nicht.
6. Absatz 5 gilt nicht für Schäden, die Norvek vorsätzlich oder grob fahrlässig verursacht, und nicht bei Tod oder Körperverletzung. Diese Vereinbarung schließt keine Haftung aus und beschränkt keine Haftung, die gesetzlich nicht ausgeschlossen oder beschränkt werden darf. Sind Sie Verbraucher, bleiben Ihre gesetzlichen Rechte unberührt.

§ 7 (Internetverbindung)
1. Manche Funktionen der Software benötigen eine Internetverbindung, darunter Firmware-Updates, das Herunterladen von Soundscapes, Karten, Anleitungen und die Messung Ihrer Ohren für 360 Reality Audio. Sie stellen die Verbindung bereit und tragen ihre Kosten. Downloads können groß und mobile Daten vor allem im Ausland teuer sein; Norvek empfiehlt daher WLAN.
2. Die Fotos zur Messung Ihrer Ohren werden von einem Dienst eines anderen Unternehmens verarbeitet, für den dessen Bedingungen gelten. Wenn Sie dies nicht wünschen, nutzen Sie die Messung nicht. Alle anderen Funktionen arbeiten auch ohne sie.
3. Norvek kann einen Dienst ändern, unterbrechen oder einstellen, etwa zur Wartung oder wenn das anbietende Unternehmen ihn einstellt. Ist dies geplant und betrifft es Sie spürbar, kündigt Norvek es rechtzeitig in der Software oder auf seiner Website an.
4. Der Umgang mit personenbezogenen Daten ist in der Datenschutzrichtlinie beschrieben, die Sie jederzeit in der Software lesen können.

§ 8 (Software-Updates)
1. Norvek kann über den App-Store, aus dem Sie die Software bezogen haben, neue Versionen bereitstellen, um Fehler zu beheben, die Sicherheit zu verbessern oder Funktionen hinzuzufügen, zu ändern oder zu entfernen. Je nach den Einstellungen Ihres Smartphones werden sie automatisch installiert. Norvek ist nicht verpflichtet, neue Versionen bereitzustellen, soweit das Gesetz dies nicht verlangt.
2. Ältere Versionen der Software funktionieren möglicherweise nicht mehr mit neueren Produkten, Firmware-Versionen, Betriebssystemen oder Diensten. Eine neuere Version der Software kann ihrerseits eine neuere Version des Betriebssystems erfordern. Bitte halten Sie beides aktuell.
3. Norvek ist nicht verpflichtet, jedes Produkt und jede Version eines Betriebssystems unbegrenzt zu unterstützen. Soll der Support für ein Produkt enden, teilt die Software Ihnen dies vorab mit. Sie dürfen die Software danach weiter mit diesem Produkt nutzen, doch Norvek garantiert nicht, dass sie funktioniert.

§ 9 (Firmware-Updates)
1. Die Software prüft, ob es für das verbundene Produkt neuere Firmware gibt, und bietet sie Ihnen an. Sie entscheiden, ob und wann Sie sie installieren. Einzelne Funktionen der Software oder die Software insgesamt lassen sich mit einem Produkt jedoch unter Umständen erst nutzen, wenn seine Firmware aktualisiert wurde.
2. Lesen Sie vor einem Update die Hinweise, die die Software anzeigt, und befolgen Sie sie, bis das Update abgeschlossen ist. Nach einem unterbrochenen Update funktioniert ein Produkt möglicherweise erst wieder, wenn das Update wiederholt oder das Produkt repariert wird. Geschieht dies, weil die Hinweise nicht befolgt wurden, deckt die Garantie für Ihr Produkt die Reparatur möglicherweise nicht ab.
3. Ein Update kann die Funktionen, den Klang oder die Einstellungen eines Produkts verändern und lässt sich nicht rückgängig machen. Norvek empfiehlt, Einstellungen, die Ihnen wichtig sind, vorher zu notieren.
4. Installieren Sie nur Firmware, die die Software für Ihr Produkt anbietet. Funktioniert ein Produkt nach einem Update nicht richtig, folgen Sie den Schritten unter „Häufig gestellte Fragen“ oder in der Bedienungsanleitung. Hilft dies nicht, wenden Sie sich über „Anfragen“ im Menü der Software an Norvek.

§ 10 (Maßnahmen bei Verstößen)
1. Verstoßen Sie schwerwiegend gegen diese Vereinbarung, insbesondere gegen § 4, oder stellen Sie einen Verstoß nach Aufforderung durch Norvek nicht in angemessener Frist ab, kann Norvek diese Vereinbarung und Ihr Recht zur Nutzung der Software beenden. Solange der Verstoß andauert, kann Norvek außerdem Ihren Zugang zu seinen Diensten sperren. Ansprüche auf Schadensersatz bleiben unberührt.
2. Sie können diese Vereinbarung jederzeit beenden, indem Sie die Software von allen Ihren Smartphones löschen. Sie müssen sie auch löschen, wenn Norvek diese Vereinbarung beendet hat. Einstellungen und Aufzeichnungen, die die Software auf Ihrem Smartphone speichert, gehen beim Löschen verloren.
3. Nach dem Ende dieser Vereinbarung dürfen Sie die in Ihrem Produkt installierte Firmware weiter nutzen. Die §§ 4, 5, 6, 11 und 12 gelten fort.

§ 11 (Salvatorische Klausel)
Ist eine Bestimmung dieser Vereinbarung ganz oder teilweise unwirksam oder nicht durchsetzbar, bleiben die übrigen Bestimmungen in Kraft. An die Stelle der betroffenen Bestimmung tritt die gesetzliche Regelung.

§ 12 (Anwendbares Recht und Gerichtsstand)
1. Diese Vereinbarung unterliegt dem Recht Japans. Das Übereinkommen der Vereinten Nationen über Verträge über den internationalen Warenkauf findet keine Anwendung.
2. Sind Sie mit der Software nicht zufrieden, wenden Sie sich bitte zunächst über „Anfragen“ im Menü der Software an Norvek, damit eine Lösung ohne Gericht gefunden werden kann.
3. Für Streitigkeiten aus dieser Vereinbarung ist in erster Instanz ausschließlich das Bezirksgericht Tokio zuständig.
4. Sind Sie Verbraucher, nimmt Ihnen dieser Paragraf weder den Schutz der zwingenden Vorschriften des Landes, in dem Sie leben, noch das Recht, vor den dort zuständigen Gerichten zu klagen und sich zu verteidigen.`;

/**
 * `withDate` puts four line breaks before this line, which show as three empty lines, and one
 * after it, so the string carries no breaks of its own. Editing it does not ask users to agree
 * again; that hangs on `version` in `EulaTexts`. Android and iOS both read this date and the
 * articles above, so a change of terms that needs new consent has to raise both versions. A
 * version covers all languages of its platform: raising it for a German correction also brings the
 * terms up for those who read them in another language.
 */
export const licenceDate = 'Diese Vereinbarung gilt ab dem 26. Dezember 2026.';
