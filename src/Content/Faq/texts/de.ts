import type { FaqTexts } from '../FaqTexts';

const guide =
  'Während das Produkt verbunden ist, zeigt „{system:keyGuide}“, was jede Taste bewirkt.';

export const de: FaqTexts = {
  notes: {
    since: '* Verfügbar ab Firmware {since}.',
    customize:
      '* „{FU_CU_01}“ öffnen Sie mit der Schaltfläche oben rechts auf dem Startbildschirm der App.',
  },
  pair: {
    question: 'Wie kopple ich das Produkt mit meinem Smartphone?',
    earbuds:
      '1. Nehmen Sie beide Ohrhörer aus dem Ladegehäuse. Solange sich kein anderes Gerät mit ihnen verbindet, sind sie bereit zum Pairing.',
    worn: '1. Halten Sie bei ausgeschaltetem Produkt die Funktionstaste gedrückt, bis die Anzeige blinkt.',
    speaker:
      '1. Halten Sie bei ausgeschaltetem Lautsprecher die Ein/Aus-Taste gedrückt, bis die Anzeige blinkt.',
    select:
      '2. Öffnen Sie die Bluetooth-Einstellungen Ihres Smartphones und wählen Sie „{model}“.\n3. Öffnen Sie diese App. Sie findet das Produkt von selbst.\n* Das Pairing ist nur einmal nötig. Danach verbindet sich das Produkt beim Einschalten automatisch.',
  },
  power: {
    question: 'Wie schalte ich das Produkt ein und aus?',
    earbuds:
      'Die Ohrhörer schalten sich ein, wenn Sie sie aus dem Ladegehäuse nehmen, und aus, wenn Sie sie zurücklegen.',
    worn: 'Halten Sie die Funktionstaste gedrückt, bis die Anzeige leuchtet. Zum Ausschalten halten Sie sie erneut gedrückt, bis die Anzeige erlischt.',
    speaker:
      'Halten Sie die Ein/Aus-Taste an der Oberseite gedrückt, bis die Anzeige leuchtet. Zum Ausschalten halten Sie sie erneut gedrückt, bis die Anzeige erlischt.',
  },
  charge: {
    question: 'Wie lade ich das Produkt auf?',
    earbuds:
      'Legen Sie beide Ohrhörer in das Ladegehäuse und schließen Sie den Deckel. Das Gehäuse selbst laden Sie mit dem mitgelieferten Kabel an einer USB-Stromquelle.',
    others: 'Schließen Sie das Produkt mit dem mitgelieferten Kabel an eine USB-Stromquelle an.',
    dry: '* Achten Sie darauf, dass Buchse und Stecker trocken sind.',
  },
  playback: {
    question: 'Wie steuere ich Musik und Lautstärke?',
    guide,
    earbuds:
      'Mit der Standard-Tastenzuweisung:\n• Wiedergabe oder Pause: Taste R einmal drücken.\n• Nächster Titel: Taste R zweimal drücken.\n• Vorheriger Titel: Taste R dreimal drücken.\n• Lauter: Taste L einmal drücken.\n• Leiser: Taste L zweimal drücken.',
    others:
      '• Wiedergabe oder Pause: Funktionstaste einmal drücken.\n• Lautstärke: + oder − drücken.\n• Nächster Titel: + gedrückt halten.\n• Vorheriger Titel: − gedrückt halten.',
    onCup:
      '* Die Tasten sitzen am hinteren Rand der linken Hörmuschel. Die runde ist die Funktionstaste.',
    inRow: '* Die Funktionstaste liegt zwischen + und −.',
  },
  notListed: {
    question: 'Das Produkt erscheint nicht in der Bluetooth-Liste meines Smartphones',
    steps:
      '1. Laden Sie das Produkt auf und legen Sie es neben Ihr Smartphone.\n2. Schalten Sie Bluetooth auf anderen Geräten aus, mit denen es gekoppelt ist. Eines davon hat sich vielleicht zuerst verbunden.\n3. Schalten Sie Bluetooth am Smartphone aus und wieder ein.',
    earbuds:
      '4. Legen Sie die Ohrhörer in das Ladegehäuse, nehmen Sie sie wieder heraus und suchen Sie erneut.',
    others:
      '4. Schalten Sie das Produkt aus, versetzen Sie es wieder in den Pairing-Modus und suchen Sie erneut.',
  },
  noSound: {
    question: 'Das Produkt ist verbunden, aber es kommt kein Ton',
    checks:
      '• Prüfen Sie, ob „{model}“ am Smartphone als Audioausgabe gewählt ist.\n• Erhöhen Sie die Lautstärke am Smartphone und am Produkt.\n• Prüfen Sie unter Android in den Bluetooth-Einstellungen, ob Medien-Audio für das Produkt aktiviert ist.',
    multipoint: '• Ist ein zweites Gerät verbunden, beenden Sie dort die Wiedergabe.',
    restart: 'Hilft das nicht, schalten Sie das Produkt aus und wieder ein.',
  },
  calls: {
    question: 'Wie nehme ich Anrufe an und beende sie?',
    guide,
    byHolding:
      'Mit der Standard-Tastenzuweisung halten Sie die Taste L gedrückt, um einen Anruf anzunehmen. Zum Auflegen halten Sie sie erneut gedrückt.',
    worn: 'Drücken Sie die Funktionstaste einmal, um einen Anruf anzunehmen. Zum Auflegen drücken Sie sie erneut.',
    apps: '* Manche Telefonie-Apps reagieren nicht auf die Tasten. Bedienen Sie sie dann am Smartphone.',
  },
  assistant: {
    question: 'Wie starte ich den Sprachassistenten meines Smartphones?',
    guide,
    button: 'Halten Sie bei der Standard-Tastenzuweisung die Taste R gedrückt.',
    worn: 'Drücken Sie die Funktionstaste zweimal.',
    setUp:
      'Der Assistent, etwa Siri oder Google Assistant, muss zuvor auf dem Smartphone eingerichtet sein.',
    alexa:
      'Wenn Sie stattdessen Amazon Alexa nutzen möchten, wählen Sie es unter „{system:FU_CU_09}“. Dafür brauchen Sie auch die Amazon Alexa App.',
    android:
      'Unter Android können Sie ab Firmware {freeKeys} unter „{system:FU_CU_09}“ auch Google Assistant einer Seite zuweisen.',
  },
  parts: {
    question: 'Wo bekomme ich Ersatzteile?',
    answer:
      'Öffnen Sie bei verbundenem Produkt „{system:BU_05} > {FU_UT_06}“. Die Seite mit den Teilen für {model} öffnet sich im Browser.',
  },
  battery: {
    question: 'Wie prüfe ich den Akkustand?',
    home: 'Verbinden Sie das Produkt und öffnen Sie diese App. Der Startbildschirm zeigt den Akkustand beim Bild des Produkts.',
    eachSide: 'Die Ohrhörer L und R werden getrennt angezeigt.',
    chargingCase: 'Auch der Akkustand des Ladegehäuses wird angezeigt.',
    rough: '* Der Wert ist geschätzt und ändert sich in Stufen.',
  },
  notCharging: {
    question: 'Das Produkt lädt nicht oder lässt sich nicht einschalten',
    cable:
      '• Stecken Sie den USB-Stecker ganz ein und probieren Sie ein anderes Kabel und eine andere Stromquelle.',
    earbuds:
      '• Reinigen Sie die Kontakte der Ohrhörer und des Gehäuses mit einem trockenen Wattestäbchen und prüfen Sie, ob beide Ohrhörer fest im Gehäuse sitzen.',
    empty:
      '• Nach langer Pause muss der Akku unter Umständen eine Weile laden, bevor das Produkt reagiert.\n• Laden Sie bei Zimmertemperatur.\nWird das Produkt ungewöhnlich heiß, ziehen Sie das Kabel ab, verwenden Sie es nicht weiter und wenden Sie sich an uns.',
  },
  shortBattery: {
    question: 'Der Akku ist schnell leer',
    causes: 'In diesen Fällen ist die Laufzeit kürzer:\n• Bei hoher Lautstärke\n• Bei Kälte',
    ambience: '• Solange „{FU_CU_03}“ nicht auf „{OP_01_01}“ steht',
    ldac: '• Solange der Codec LDAC verwendet wird',
    age: 'Außerdem verliert ein Akku mit den Jahren an Kapazität. Bleibt die Laufzeit auch nach vollem Aufladen sehr kurz, wenden Sie sich an uns.',
  },
  colour: {
    question: 'Die App zeigt mein Produkt in der falschen Farbe',
    answer:
      'Das Produkt meldet der App seine Farbe nicht. Wählen Sie sie unter „{system:FU_CU_08} > {FU_CU_10}“. Dadurch ändert sich nur das Bild in der App.',
  },
  appNotFound: {
    question: 'Die App findet das Produkt nicht',
    steps:
      '1. Prüfen Sie, ob das Produkt in den Bluetooth-Einstellungen des Smartphones verbunden ist und Musik wiedergibt.\n2. Erlauben Sie dieser App in den Einstellungen des Smartphones den Zugriff auf Bluetooth (unter Android „Geräte in der Nähe“).\n3. Kehren Sie zur App zurück und tippen Sie auf „{BU_57}“, falls es angezeigt wird.\n4. Hilft das nicht, entfernen Sie das Produkt aus den Bluetooth-Einstellungen und koppeln Sie es neu.',
    secondApp:
      '* Das Produkt verbindet sich immer nur auf einem Smartphone mit dieser App. Beenden Sie die App auf dem anderen.',
  },
  permissions: {
    question: 'Warum fragt die App nach meinem Standort?',
    answer:
      '• Ältere Android-Versionen lassen eine App nur dann nach Bluetooth-Produkten suchen, wenn sie die Standortdienste nutzen darf.\n• „{FU_UT_13}“ speichert anhand Ihres Standorts, wo das Produkt zuletzt verbunden war. Sie können diese Funktion ausgeschaltet lassen.',
  },
  otherPhone: {
    question: 'Wie wechsle ich zu einem anderen Smartphone?',
    disconnect:
      '1. Öffnen Sie „{FU_CU_01}“ und tippen Sie auf „{BU_18}“. Das Produkt trennt die Verbindung und wechselt in den Pairing-Modus.',
    managed:
      '1. Trennen Sie das Produkt in den Bluetooth-Einstellungen Ihres bisherigen Smartphones und versetzen Sie es in den Pairing-Modus.',
    select:
      '2. Wählen Sie „{model}“ in den Bluetooth-Einstellungen des anderen Smartphones.\n* Verbindet sich das Produkt immer wieder mit dem ersten Smartphone, schalten Sie dort kurz Bluetooth aus.',
  },
  dropouts: {
    question: 'Der Ton setzt aus',
    checks:
      '• Tragen Sie das Smartphone nah am Produkt, ohne dass Ihr Körper, Wände oder Metall dazwischen sind.\n• Halten Sie Abstand zu WLAN-Routern und Mikrowellen. Auch an Bahnhöfen und anderen belebten Orten gibt es viele Funkstörungen.\n• Schließen Sie Apps, die Sie nicht verwenden.',
    codec:
      '• Wählen Sie {stableCodec} unter „{audio:FU_CU_02}“. Dieser Codec braucht weniger Bandbreite als die hochwertigen Codecs.',
    android: '• Wählen Sie unter Android AAC unter „{audio:FU_CU_02}“.',
    lowLatency: '• Schalten Sie „{FU_CU_15}“ aus.',
  },
  delay: {
    question: 'Der Ton hinkt bei Videos oder Spielen hinterher',
    cause:
      'Bluetooth verzögert den Ton immer ein wenig. Die meisten Video-Apps gleichen das aus, Spiele und Livestreams oft nicht.',
    lowLatency: 'Um die Verzögerung zu verringern, schalten Sie „{audio:FU_CU_15}“ ein.',
    withoutLdac: '* Dieser Modus ist mit LDAC nicht möglich. Der Codec wechselt zu AAC.',
    others:
      'Ist die Verzögerung ungewöhnlich groß, schließen Sie andere Apps, starten Sie das Video neu und verbinden Sie das Produkt erneut.',
  },
  quiet: {
    question: 'Der Ton ist zu leise',
    checks:
      '• Erhöhen Sie die Lautstärke am Smartphone, in der Musik-App und am Produkt.\n• Prüfen Sie, ob am Smartphone eine Lautstärkebegrenzung eingestellt ist.',
    inEar: '• Entfernen Sie Schmutz von den Ohrstöpseln und den Schallöffnungen.',
    balance: '• Ist nur eine Seite leise, prüfen Sie „{audio:FU_CU_12}“.',
    speaker: '• Achten Sie darauf, dass nichts den Lautsprecher verdeckt.',
  },
  microphone: {
    question: 'Mein Gesprächspartner hört mich schlecht',
    checks:
      '• Prüfen Sie auf dem Anrufbildschirm, ob „{model}“ gewählt und das Mikrofon nicht stummgeschaltet ist.\n• Erlauben Sie der Telefonie-App den Zugriff auf das Mikrofon.\n• Halten Sie Haare und Kleidung vom Produkt fern und drehen Sie sich aus dem Wind.',
    corded: '• Lassen Sie die Fernbedienung frei über der Kleidung hängen.',
  },
  computer: {
    question: 'Kann ich das Produkt mit einem Computer verwenden?',
    answer:
      'Ja, wenn der Computer Bluetooth-Audio unterstützt.\n1. Versetzen Sie das Produkt in den Pairing-Modus.\n2. Fügen Sie „{model}“ in den Bluetooth-Einstellungen des Computers hinzu.\n3. Wählen Sie es als Tonausgabe.\n* Diese App gibt es nur für Android und iOS.',
  },
  codecs: {
    question: 'Welche Codecs werden unterstützt, und wie wähle ich einen aus?',
    list: 'Das Produkt unterstützt {codecs}. Ein iPhone verwendet nur AAC und SBC.\nDen Codec wählen Sie unter „{audio:FU_CU_02}“.',
    androidOnly: 'Diese Einstellung wird nur unter Android angezeigt.',
    restart:
      'Starten Sie das Produkt neu, wenn die App Sie dazu auffordert. Ab dann wird der neue Codec verwendet.',
    inCase: '{ME_069}',
  },
  codecStays: {
    question: '{ME_EX_001}',
    phone:
      'Ein Codec wird nur verwendet, wenn auch Ihr Smartphone ihn unterstützt. Andernfalls weicht die Verbindung auf AAC oder SBC aus.\n• Sehen Sie in den technischen Daten des Smartphones nach, ob es den Codec unterstützt. Ein iPhone verwendet nur AAC und SBC.\n• Öffnen Sie unter Android den Eintrag des Produkts in den Bluetooth-Einstellungen und schalten Sie HD-Audio oder den Codec ein, falls es dafür einen Schalter gibt.',
    lowLatency: '• Für LDAC muss „{FU_CU_15}“ ausgeschaltet sein.',
    twsPlus: '• {ME_031_05}',
    pairAgain:
      '• Schalten Sie das Produkt aus und wieder ein. Ändert sich der Codec noch immer nicht, entfernen Sie das Produkt aus den Bluetooth-Einstellungen und koppeln Sie es neu.',
  },
  settings: {
    question: 'Wo finde ich die Einstellungen des Produkts?',
    where:
      'Tippen Sie bei verbundenem Produkt auf die Schaltfläche oben rechts auf dem Startbildschirm der App. Unter „{FU_CU_01}“ stehen alle Einstellungen, die {model} bietet.',
    tabs: 'Sie sind auf die Registerkarten „{FU_CU_21}“ und „{FU_CU_22}“ verteilt.',
    app: 'Die Einstellungen der App selbst finden Sie im Menü oben links unter „{FU_UT_12}“.',
  },
  withoutApp: {
    question: 'Muss die App beim Hören geöffnet sein?',
    answer:
      'Nein. Das Produkt spielt über die Bluetooth-Verbindung Ihres Smartphones, mit oder ohne App. Die App brauchen Sie, um Einstellungen zu ändern und den Zustand des Produkts zu sehen.\n* „{FU_UT_13}“ speichert Standorte nur, solange die App zumindest im Hintergrund läuft.',
  },
  guideSounds: {
    question: 'Kann ich die Sprachführung ausschalten?',
    answer:
      'Ja. Öffnen Sie „{system:FU_CU_05}“ und wählen Sie „{OP_29_02}“. Die Bestätigungstöne selbst lassen sich nicht ausschalten.',
  },
  rename: {
    question: 'Wie ändere ich den Bluetooth-Namen?',
    answer:
      '1. Öffnen Sie „{system:FU_CU_08} > {OP_12}“.\n2. Geben Sie bis zu {nameLength} Zeichen ein. Erlaubt sind Buchstaben ohne Umlaute und ß, Ziffern, Leerzeichen und einfache Sonderzeichen.\n3. Folgen Sie den Anweisungen der App, um das Produkt neu zu starten und erneut zu koppeln. Bis dahin zeigt Ihr Smartphone den alten Namen.',
  },
  version: {
    question: 'Welche Firmware-Version hat mein Produkt?',
    where: 'Öffnen Sie „{system:FU_CU_08}“. Die Version steht unter „{OP_14}“.',
    eachSide:
      'Die Versionen der Ohrhörer R und L werden getrennt angezeigt. „0000“ bedeutet, dass die Version dieses Ohrhörers nicht gelesen werden konnte.',
  },
  update: {
    question: 'Wie führe ich ein Firmware-Update durch?',
    steps:
      'Sobald neue Firmware verfügbar ist, erscheint ein Hinweis auf dem Startbildschirm der App. Ihr Smartphone muss dafür online sein.\n1. Laden Sie das Produkt und Ihr Smartphone auf.\n2. Tippen Sie im Hinweis auf „{BU_16}“.\n3. Tippen Sie auf „{BU_15}“ und folgen Sie den Anweisungen. Lassen Sie die App bis zum Ende geöffnet und das Produkt nah am Smartphone.',
    time: '* Das Update dauert unter Android bis zu {minutesAndroid} Minuten, auf dem iPhone bis zu {minutesIos} Minuten.',
    androidOnly:
      '* Dieses Produkt lässt sich nur mit einem Android-Smartphone aktualisieren. Das Update dauert bis zu {minutesAndroid} Minuten.',
    cable: '* {ME_FW_08}',
  },
  updateFails: {
    question: 'Das Firmware-Update schlägt fehl oder bleibt stehen',
    steps:
      '1. Laden Sie das Produkt auf. Bei niedrigem Akkustand startet das Update nicht.\n2. Schalten Sie das Produkt aus und wieder ein und verbinden Sie es mit der App.\n3. Beenden Sie die Musikwiedergabe und halten Sie Abstand zu WLAN-Routern und anderen Bluetooth-Geräten.\n4. Starten Sie das Update erneut und lassen Sie die App bis zum Abschluss im Vordergrund.',
    cable: '* {ME_FW_08}',
    earbuds:
      '* Legen Sie die Ohrhörer nur dann in das Ladegehäuse oder nehmen Sie sie heraus, wenn die App Sie dazu auffordert.',
    multipoint: '* Trennen Sie vorher ein eventuell verbundenes zweites Gerät.',
    reset: '* Funktioniert das Produkt nach dem Update nicht richtig, setzen Sie es zurück.',
  },
  reset: {
    question: 'Wie setze ich das Produkt zurück?',
    when: 'Setzen Sie das Produkt zurück, wenn es nicht mehr reagiert oder sich nicht mehr verbinden lässt.',
    earbuds: '1. {ME_FW_37}',
    others:
      '1. Halten Sie die Funktionstaste und + gleichzeitig gedrückt, bis das Produkt neu startet.',
    pairAgain: '2. {ME_060}\n3. {ME_062}',
  },
  locator: {
    question: 'Hilft mir die App, ein verlorenes Produkt zu finden?',
    answer:
      'Sie kann zeigen, wo das Produkt zuletzt mit Ihrem Smartphone verbunden war, sofern Sie die Funktion vorher eingeschaltet haben.\n• Zum Einschalten öffnen Sie im Menü oben links „{FU_UT_12} > {FU_UT_13}“.\n• Den Ort sehen Sie im selben Menü unter „{FU_UT_02}“.\n* Wird das Produkt nach dem Trennen der Verbindung bewegt, kann die App ihm nicht folgen.',
  },
  dataSharing: {
    question: 'Wie beende ich die Weitergabe von Nutzungsdaten?',
    answer:
      'Öffnen Sie im Menü oben links „{FU_UT_12} > {FU_UT_14}“ und stellen Sie den Schalter aus. Alle Funktionen der App bleiben verfügbar.\nWas erfasst wird, steht im selben Menü unter „{FU_UT_10}“.',
  },
  language: {
    question: 'Wie ändere ich die Sprache der App?',
    answer:
      'Die App übernimmt die Sprache Ihres Smartphones. Ändern Sie sie in dessen Einstellungen und öffnen Sie die App dann erneut. Bei Sprachen, die die App nicht anbietet, wird Englisch angezeigt.',
  },
  care: {
    question: 'Wie reinige und lagere ich das Produkt?',
    wipe: '• Wischen Sie es mit einem weichen, trockenen Tuch ab. Verwenden Sie weder Alkohol noch Verdünner oder andere Lösungsmittel.',
    inEar:
      '• Nehmen Sie die Ohrstöpsel zum Waschen ab und setzen Sie sie erst wieder auf, wenn sie ganz trocken sind.',
    headphones:
      '• Wischen Sie nach dem Tragen Schweiß von den Ohrpolstern und lassen Sie sie im Schatten trocknen.',
    store:
      '• Schützen Sie es vor Hitze, Feuchtigkeit und direkter Sonne.\n• Laden Sie es vor längerer Lagerung auf und währenddessen gelegentlich nach.',
  },
  manual: {
    question: 'Wo finde ich die Bedienungsanleitung?',
    where:
      'Öffnen Sie bei verbundenem Produkt „{system:BU_05} > {FU_UT_04}“. Die Anleitung öffnet sich im Browser, Ihr Smartphone muss also online sein.',
    quickGuide: 'Die wichtigsten Handgriffe in Bildern finden Sie unter „{system:FU_CU_07}“.',
  },
  contact: {
    question: 'Wie beauftrage ich eine Reparatur oder erreiche den Support?',
    answer:
      'Tippen Sie im Menü oben links auf „{FU_UT_05}“. Bitte halten Sie Folgendes bereit:\n• Das Modell ({model}) und seine Firmware-Version\n• Das Modell Ihres Smartphones und die Version des Betriebssystems\n• Was passiert und was Sie schon versucht haben\n• Für eine Reparatur den Kaufbeleg',
  },
  fit: {
    question: 'Die Ohrhörer sitzen locker oder der Bass ist schwach',
    eartips:
      'Beides liegt meist daran, dass die Ohrstöpsel das Ohr nicht abdichten.\n• Achten Sie auf die Markierungen L und R, setzen Sie die Ohrhörer ein und drehen Sie sie leicht, bis sie fest sitzen.\n• Probieren Sie Ohrstöpsel in einer anderen Größe. Links und rechts können verschiedene Größen nötig sein.',
    fins: '• Schieben Sie den Gummibügel in die Falte der Ohrmuschel.',
  },
  oneSide: {
    question: 'Nur ein Ohrhörer gibt Ton wieder',
    answer:
      '1. Prüfen Sie, ob beide Ohrhörer geladen sind.\n2. {ME_068}\n3. Halten Sie die Ohrhörer kurz nah beieinander, damit sie sich miteinander verbinden.\n4. Bleibt einer stumm, setzen Sie das Produkt zurück.',
  },
  bothBuds: {
    question: 'Die App meldet „{ME_090}“',
    answer:
      'Diese Einstellungen lassen sich nur ändern, wenn beide Ohrhörer verbunden sind:\n{bothBuds}\nNehmen Sie beide Ohrhörer aus dem Ladegehäuse, warten Sie, bis sie verbunden sind, und versuchen Sie es erneut.',
  },
  keyAssign: {
    question: 'Kann ich die Funktionen der Tasten ändern?',
    where: 'Ja, unter „{system:FU_CU_04}“.',
    swap: 'Muster A ist der Standard. Muster B vertauscht die Funktionen der Seiten L und R.',
    common: 'Mit Muster C haben beide Seiten dieselben Funktionen.',
    free: 'Ab Firmware {freeKeys} können Sie jeder Bedienaktion eine Funktion zuweisen. Mit älterer Firmware wählen Sie zwischen Mustern.',
    inCase: '{ME_069}',
  },
  ambience: {
    question: 'Wie wechsle ich zwischen „{noiseMode}“ und „{OP_01_03}“?',
    app: 'Wählen Sie den Modus auf dem Startbildschirm der App oder unter „{audio:FU_CU_03}“.\n• „{noiseMode}“ dämpft den Lärm um Sie herum.\n• „{OP_01_03}“ lässt Sie Ihre Umgebung hören.\n• „{OP_01_01}“ schaltet beides ab.',
    eachSide:
      'Mit der Standard-Tastenzuweisung können Sie auch zweimal auf den Berührungssensor L („{noiseMode}“) oder zweimal auf den Berührungssensor R („{OP_01_03}“) tippen.',
    guide,
  },
  hearThrough: {
    question: 'Wie höre ich mehr von meiner Umgebung?',
    answer:
      'Öffnen Sie „{audio:FU_CU_03}“ und wählen Sie „{OP_01_03}“. Danach können Sie in {levels} Stufen einstellen, wie viel Sie von außen hören.\n* Auch in diesem Modus können Sie Geräusche überhören. Seien Sie im Straßenverkehr aufmerksam.',
  },
  noiseRemains: {
    question: 'Trotz „{noiseMode}“ höre ich noch Geräusche',
    limits:
      'Dieser Modus wirkt am besten bei gleichmäßigen, tiefen Geräuschen wie Motoren und Klimaanlagen. Stimmen und plötzliche Geräusche bleiben teilweise hörbar.',
    earbuds: '• Verwenden Sie Ohrstöpsel, die gut abdichten.',
    headphones:
      '• Achten Sie darauf, dass die Ohrpolster flach aufliegen, ohne Haare oder Brillenbügel darunter.',
    presets:
      '• Wählen Sie unter „{audio:FU_CU_03}“ die Voreinstellung, die zu Ihrer Umgebung passt.',
    wind: '• Wählen Sie bei starkem Wind „{OP_01_01}“, um Windgeräusche zu verringern.',
  },
  personalize: {
    question: 'Wie passe ich „{noiseMode}“ an meine Ohren und meine Umgebung an?',
    answer:
      '• An Ihre Ohren: Tragen Sie beide Ohrhörer an einem ruhigen Ort, öffnen Sie „{audio:FU_CU_03}“, wählen Sie „{noiseMode}“ und tippen Sie weiter unten auf „{FU_CU_16}“. Bewegen Sie die Ohrhörer während der Messung nicht.\n• An Ihre Umgebung: Wählen Sie bei aktivem Modus „{noiseMode}“ die Voreinstellung „Optimized“. Das Produkt misst den Lärm und stellt sich darauf ein.',
  },
  quickHearThrough: {
    question: 'Kann ich mich unterhalten, ohne die Ohrhörer herauszunehmen?',
    answer: 'Ja, mit „{OP_03}“. Die Musik wird leiser und Stimmen dringen durch.',
    guide,
    settings:
      'Anpassen können Sie die Funktion unter „{audio:OP_03}“.\n* Solange sie aktiv ist, lassen sich manche Einstellungen wie der Equalizer nicht ändern.',
  },
  equalizer: {
    question: 'Wie stelle ich Bässe und Höhen ein?',
    where:
      'Öffnen Sie „{audio:FU_CU_11}“. Wählen Sie eine Voreinstellung oder passen Sie die Bänder an und speichern Sie das Ergebnis als eigene Einstellung.',
    parametric:
      '„{ME_126_01}“ eignet sich für schnelle Anpassungen, mit „{ME_127_01}“ stellen Sie Frequenz, Verstärkung und Q genau ein.',
    sharing:
      'Im Menü oben rechts unter „{ME_127_01}“ finden Sie „{ME_131_03}“ und „{ME_131_04}“, mit denen Sie Einstellungen als 2D-Code austauschen.',
    sampleRate: '* {ME_128}',
  },
  balance: {
    question: 'Kann ich die Balance zwischen links und rechts einstellen?',
    answer:
      'Ja. Öffnen Sie „{audio:FU_CU_12}“ und schieben Sie den Regler zu der Seite, die lauter sein soll. „{BU_29}“ stellt ihn wieder in die Mitte.',
  },
  volumeSteps: {
    question: 'Die Lautstärke ändert sich bei jedem Tastendruck zu stark',
    answer:
      'Öffnen Sie „{audio:FU_CU_23}“ und wählen Sie 32 oder 64 statt 16 Stufen. Je mehr Stufen, desto kleiner ist jeder Schritt.',
  },
  sidetone: {
    question: 'Kann ich beim Telefonieren meine eigene Stimme hören?',
    answer:
      'Ja. Schalten Sie „{audio:OP_33}“ ein. Bei Anrufen hören Sie dann über das Mikrofon Ihre Stimme und Ihre Umgebung.',
  },
  multipoint: {
    question: 'Kann ich zwei Geräte gleichzeitig verbinden?',
    intro:
      'Ja. So können Sie zum Beispiel Musik vom Computer hören und trotzdem Anrufe am Smartphone annehmen.',
    managed:
      '1. Öffnen Sie „{system:FU_CU_18}“ und tippen Sie auf „{BU_41}“.\n2. Wählen Sie „{model}“ in den Bluetooth-Einstellungen des zweiten Geräts.',
    byHand:
      '1. Koppeln Sie das Produkt nacheinander mit beiden Geräten.\n2. Während es mit dem einen verbunden ist, wählen Sie „{model}“ in den Bluetooth-Einstellungen des anderen.',
    oneAtATime:
      '* Es spielt immer nur ein Gerät. Halten Sie dort die Wiedergabe an, bevor Sie sie auf dem anderen starten.',
  },
  earDetection: {
    question: 'Die Musik pausiert oder die Ohrhörer schalten sich von selbst aus',
    answer:
      'Die Ohrhörer erkennen, ob Sie sie tragen. Sie können die Musik anhalten, wenn Sie sie herausnehmen, und sich ausschalten, wenn sie 30 Minuten nicht getragen wurden.\nBeides lässt sich unter „{system:FU_CU_13}“ einzeln abschalten.\n* Passiert das beim Tragen, wischen Sie die Ohrhörer ab und prüfen Sie ihren Sitz.',
  },
  autoPowerOff: {
    question: 'Die Ohrhörer schalten sich aus, wenn sie nicht verbunden sind',
    answer:
      'Um den Akku zu schonen, schalten sie sich einige Zeit nach dem Verbindungsende aus. Sollen sie eingeschaltet bleiben, deaktivieren Sie „{system:FU_CU_06}“.',
  },
  touchSensors: {
    question: 'Die Berührungssensoren reagieren zu leicht oder gar nicht',
    answer:
      'Öffnen Sie „{system:FU_CU_19}“. Dort können Sie die Empfindlichkeit ändern oder die Sensoren ausschalten.\n* Berühren Sie die Mitte des Sensors mit trockener Fingerkuppe. Mit Handschuhen reagiert er möglicherweise nicht.',
  },
  buttonSpeed: {
    question: 'Zwei- und dreifaches Drücken wird nicht erkannt',
    answer:
      'Öffnen Sie „{system:FU_CU_25}“ und wählen Sie „{OP_57_01}“. Das Produkt wartet dann länger auf den nächsten Tastendruck.',
  },
  ldac: {
    question: 'Wie höre ich mit LDAC?',
    answer:
      'Sie brauchen ein Android-Smartphone, das LDAC unterstützt. Auf dem iPhone ist es nicht verfügbar.\n1. Wählen Sie LDAC unter „{audio:FU_CU_02}“.\n2. Gibt es in den Bluetooth-Einstellungen des Smartphones einen Schalter für LDAC oder HD-Audio, schalten Sie ihn ein.\n3. Spielen Sie Musik ab und prüfen Sie in der App „{ME_031_02_01}“.\n* {ME_228_02}',
  },
  spatialAudio: {
    question: 'Wie richte ich 360 Reality Audio ein?',
    answer:
      'Öffnen Sie „{audio:360 Reality Audio}“ und folgen Sie den Anweisungen. Ihre Ohrform wird anhand von Fotos vermessen, und ein unterstützter Musikdienst wird mit dem Ergebnis optimiert.\n* Der Eintrag erscheint nur auf Smartphones mit Kamera und nur, solange sie online sind.\n* Musikdienste können kostenpflichtig sein.',
  },
  leftUpdate: {
    question: 'Die Seite L verbindet sich beim Firmware-Update nicht',
    intro:
      'Die beiden Ohrhörer werden nacheinander aktualisiert. Deshalb muss die Seite L einzeln gekoppelt werden.',
    putBack: '1. {ME_FW_16}',
    threeTimes: '2. {ME_FW_17}',
    hold: '2. {ME_FW_32}',
    quickly: '2. {ME_FW_36}',
    takeOut:
      '3. {ME_FW_18}\n4. Koppeln Sie in den Bluetooth-Einstellungen des Smartphones den Namen, den die App anzeigt. Kehren Sie dann zur App zurück und tippen Sie auf „{BU_09}“.',
    alone:
      '1. {ME_FW_46_02}\n2. Koppeln Sie in den Bluetooth-Einstellungen des Smartphones den Namen, der mit „L_“ beginnt. Kehren Sie dann zur App zurück und tippen Sie auf „{BU_09}“.',
    reserved: '* {ME_FW_33}',
  },
  noUpdate: {
    question: 'Warum bietet die App kein Firmware-Update an?',
    answer:
      'Die Firmware von {model} lässt sich mit dieser App nicht aktualisieren. Das ist kein Fehler, und Sie müssen nichts unternehmen.',
  },
  endOfSupport: {
    question: 'Was bedeutet „{ME_267_01}“?',
    answer:
      'Die Unterstützung für {model} in dieser App endete im März 2025. Sie können das Produkt weiter mit der App verwenden, die Funktion wird aber nicht mehr gewährleistet. Das Hören über Bluetooth ist davon nicht betroffen.\nUm den Hinweis auszublenden, aktivieren Sie vor dem Schließen „{ME_155}“.',
  },
};
