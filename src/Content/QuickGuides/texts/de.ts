/*
 * Holds the German header and body for the quick guide pages, under the same keys as the English
 * texts. `GuideTexts` is the type of the English object, so the compiler reports a page that is
 * missing here, a key that English lacks, or an entry that is not exactly two strings. The import
 * is type-only and leaves no dependency on the English texts at run time. Which pages a model
 * shows, and in what order, comes from `pagesOf`, so the order of the entries here has no effect
 * on a guide.
 */
import type { GuideTexts } from '../GuideTexts';

/**
 * The type checks the keys and the pairs but not the wording. The limit of 150 letters for a body
 * and the spelling of names in braces, such as `{model}` or `{OP_01_03}`, must be kept by hand,
 * and these names stay untranslated because they are filled in by key. Models share entries, so an
 * edit can reach several guides: `budsPlay` appears for NKP-FLT3 as well as NKP-LUN1. The buds
 * pages also depend on each other: `swapKeys` says that the guide shows pattern A, so the sides L
 * and R named in `budsPlay`, `budsSkip`, `budsVolume`, `budsCall` and `budsAssistant` have to
 * describe that pattern.
 */
export const de: GuideTexts = {
  charge: [
    'Aufladen',
    'Schließen Sie das Produkt mit dem mitgelieferten Kabel an eine USB-Stromquelle an. Laden Sie es vor dem ersten Gebrauch ganz auf.',
  ],
  power: [
    'Ein- und ausschalten',
    'Halten Sie die Funktionstaste gedrückt, bis die Anzeige leuchtet. Zum Ausschalten halten Sie sie erneut gedrückt.',
  ],
  pair: [
    'Koppeln',
    'Halten Sie bei ausgeschaltetem Produkt die Funktionstaste, bis die Anzeige blinkt. Wählen Sie „{model}“ in den Bluetooth-Einstellungen.',
  ],
  wear: [
    'Kopfhörer aufsetzen',
    'Die Seite mit den Tasten gehört ans linke Ohr. Verstellen Sie den Bügel, bis beide Ohrpolster flach aufliegen.',
  ],
  play: [
    'Wiedergabe und Pause',
    'Drücken Sie die Funktionstaste einmal, um Musik abzuspielen, und erneut, um sie anzuhalten.',
  ],
  volume: ['Lautstärke einstellen', 'Mit + stellen Sie lauter, mit − leiser.'],
  skip: [
    'Titel wechseln',
    'Halten Sie + gedrückt für den nächsten Titel oder − für den vorherigen.',
  ],
  call: [
    'Telefonieren',
    'Drücken Sie die Funktionstaste einmal, um einen Anruf anzunehmen. Zum Auflegen drücken Sie sie erneut.',
  ],
  assistant: [
    'Sprachassistent',
    'Drücken Sie die Funktionstaste zweimal, um den Sprachassistenten Ihres Smartphones zu starten.',
  ],
  speakerOn: ['Einschalten', 'Halten Sie die Ein/Aus-Taste gedrückt, bis die Anzeige leuchtet.'],
  speakerPair: [
    'Koppeln',
    'Halten Sie bei ausgeschaltetem Gerät die Ein/Aus-Taste, bis die Anzeige blinkt. Wählen Sie „{model}“ in den Bluetooth-Einstellungen.',
  ],
  speakerOff: ['Ausschalten', 'Halten Sie die Ein/Aus-Taste gedrückt, bis die Anzeige erlischt.'],
  takeOut: [
    'Einschalten',
    'Nehmen Sie beide Ohrhörer aus dem Ladegehäuse. Sie schalten sich ein und verbinden sich miteinander.',
  ],
  budsPair: [
    'Koppeln',
    'Halten Sie beide Ohrhörer nah ans Smartphone und wählen Sie „{model}“ in dessen Bluetooth-Einstellungen.',
  ],
  budsWear: [
    'Ohrhörer einsetzen',
    'Achten Sie auf L und R. Setzen Sie die Ohrhörer ein und drehen Sie sie leicht, bis sie fest sitzen.',
  ],
  budsPlay: [
    'Wiedergabe und Pause',
    'Drücken Sie die Taste R einmal, um Musik abzuspielen, und erneut, um sie anzuhalten.',
  ],
  budsSkip: [
    'Titel wechseln',
    'Drücken Sie die Taste R zweimal für den nächsten Titel oder dreimal für den vorherigen.',
  ],
  budsVolume: [
    'Lautstärke einstellen',
    'Drücken Sie die Taste L einmal für lauter oder zweimal für leiser.',
  ],
  budsCall: [
    'Telefonieren',
    'Halten Sie die Taste L gedrückt, um einen Anruf anzunehmen. Zum Auflegen halten Sie sie erneut gedrückt.',
  ],
  budsAssistant: [
    'Sprachassistent',
    'Halten Sie die Taste R gedrückt, um den Sprachassistenten Ihres Smartphones zu starten.',
  ],
  touchNoise: [
    'Lärm dämpfen',
    'Tippen Sie zweimal auf den Berührungssensor L, um „{noiseMode}“ ein- oder auszuschalten.',
  ],
  touchHear: [
    'Die Umgebung hören',
    'Tippen Sie zweimal auf den Berührungssensor R, um „{OP_01_03}“ ein- oder auszuschalten.',
  ],
  earDetection: [
    'Automatische Pause',
    'Die Musik stoppt beim Herausnehmen eines Ohrhörers und läuft beim Einsetzen weiter. Ändern lässt sich das unter „{FU_CU_13}“.',
  ],
  putBack: [
    'Ausschalten',
    'Legen Sie beide Ohrhörer in das Ladegehäuse. Sie schalten sich aus und werden geladen.',
  ],
  chargeCase: [
    'Ladegehäuse aufladen',
    'Schließen Sie das Ladegehäuse mit dem mitgelieferten Kabel an eine USB-Stromquelle an.',
  ],
  reset: [
    'Zurücksetzen',
    'Reagieren die Ohrhörer nicht, legen Sie sie ins Gehäuse und halten Sie beide Tasten etwa 6 Sekunden, bis die Anzeige rot leuchtet.',
  ],
  modes: [
    'Drei Arten zu hören',
    'Blenden Sie Lärm aus, lassen Sie die Umgebung herein oder schalten Sie beides ab, um den Akku zu schonen.',
  ],
  ambience: [
    'Modus wechseln',
    'Wählen Sie auf dem Startbildschirm der App „{noiseMode}“, „{OP_01_03}“ oder „{OP_01_01}“.',
  ],
  hearThrough: [
    'Die Umgebung hören',
    'Wählen Sie in der App unter „{FU_CU_03}“ den Modus „{OP_01_03}“ und stellen Sie ein, wie viel Sie von außen hören.',
  ],
  presets: [
    'Voreinstellungen',
    'Wählen Sie in der App unter „{FU_CU_03}“ die Voreinstellung für Ihre Umgebung.',
  ],
  equalizer: [
    'Klang anpassen',
    'Wählen Sie in der App unter „{FU_CU_11}“ eine Voreinstellung oder gestalten Sie Ihren eigenen Klang.',
  ],
  swapKeys: [
    'Seiten tauschen',
    'Diese Anleitung zeigt Muster A. Um L und R zu vertauschen, wählen Sie in der App unter „{FU_CU_04}“ Muster B.',
  ],
  battery: [
    'Akkustand prüfen',
    'Solange die Ohrhörer verbunden sind, zeigt der Startbildschirm der App ihren Akkustand.',
  ],
};
