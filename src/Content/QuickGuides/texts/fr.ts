import type { GuideTexts } from '../GuideTexts';

export const fr: GuideTexts = {
  charge: [
    'Recharger',
    'Branchez le produit sur une alimentation USB avec le câble fourni. Chargez-le complètement avant la première utilisation.',
  ],
  power: [
    'Allumer et éteindre',
    'Maintenez le bouton de fonction jusqu’à ce que le témoin s’allume. Maintenez-le de nouveau pour éteindre le produit.',
  ],
  pair: [
    'Appairer',
    'Produit éteint, maintenez le bouton de fonction jusqu’à ce que le témoin clignote. Sélectionnez «\u00a0{model}\u00a0» dans les réglages Bluetooth.',
  ],
  wear: [
    'Mettre le casque',
    'Placez le côté des boutons sur l’oreille gauche. Réglez l’arceau pour que les deux coussinets soient bien à plat.',
  ],
  play: [
    'Lecture et pause',
    'Appuyez une fois sur le bouton de fonction pour lancer la musique, et de nouveau pour la mettre en pause.',
  ],
  volume: ['Régler le volume', 'Appuyez sur + pour monter le volume et sur − pour le baisser.'],
  skip: [
    'Changer de piste',
    'Maintenez + enfoncé pour la piste suivante, ou − pour la précédente.',
  ],
  call: [
    'Prendre un appel',
    'Appuyez une fois sur le bouton de fonction pour répondre. Appuyez de nouveau pour raccrocher.',
  ],
  assistant: [
    'Assistant vocal',
    'Appuyez deux fois sur le bouton de fonction pour lancer l’assistant vocal du téléphone.',
  ],
  speakerOn: [
    'Allumer',
    'Maintenez le bouton marche/arrêt enfoncé jusqu’à ce que le témoin s’allume.',
  ],
  speakerPair: [
    'Appairer',
    'Enceinte éteinte, maintenez le bouton marche/arrêt jusqu’à ce que le témoin clignote. Sélectionnez «\u00a0{model}\u00a0» dans les réglages Bluetooth.',
  ],
  speakerOff: [
    'Éteindre',
    'Maintenez le bouton marche/arrêt enfoncé jusqu’à ce que le témoin s’éteigne.',
  ],
  takeOut: [
    'Allumer',
    'Sortez les deux écouteurs du boîtier de charge. Ils s’allument et se connectent entre eux.',
  ],
  budsPair: [
    'Appairer',
    'Gardez les deux écouteurs près du téléphone et sélectionnez «\u00a0{model}\u00a0» dans ses réglages Bluetooth.',
  ],
  budsWear: [
    'Mettre les écouteurs',
    'Vérifiez les repères L et R. Insérez chaque écouteur et tournez-le doucement jusqu’à ce qu’il tienne bien.',
  ],
  budsPlay: [
    'Lecture et pause',
    'Appuyez une fois sur le bouton R pour lancer la musique, et de nouveau pour la mettre en pause.',
  ],
  budsSkip: [
    'Changer de piste',
    'Appuyez deux fois sur le bouton R pour la piste suivante, ou trois fois pour la précédente.',
  ],
  budsVolume: [
    'Régler le volume',
    'Appuyez une fois sur le bouton L pour monter le volume, ou deux fois pour le baisser.',
  ],
  budsCall: [
    'Prendre un appel',
    'Maintenez le bouton L enfoncé pour répondre. Maintenez-le de nouveau pour raccrocher.',
  ],
  budsAssistant: [
    'Assistant vocal',
    'Maintenez le bouton R enfoncé pour lancer l’assistant vocal du téléphone.',
  ],
  touchNoise: [
    'Atténuer le bruit',
    'Touchez deux fois le capteur tactile L pour activer ou désactiver «\u00a0{noiseMode}\u00a0».',
  ],
  touchHear: [
    'Entendre autour de soi',
    'Touchez deux fois le capteur tactile R pour activer ou désactiver «\u00a0{OP_01_03}\u00a0».',
  ],
  earDetection: [
    'Pause automatique',
    'La musique s’arrête quand vous retirez un écouteur et reprend quand vous le remettez. Cela se règle dans «\u00a0{FU_CU_13}\u00a0».',
  ],
  putBack: [
    'Éteindre',
    'Placez les deux écouteurs dans le boîtier de charge. Ils s’éteignent et se rechargent.',
  ],
  chargeCase: [
    'Recharger le boîtier',
    'Branchez le boîtier de charge sur une alimentation USB avec le câble fourni.',
  ],
  reset: [
    'Réinitialiser',
    'Si les écouteurs ne réagissent plus, placez-les dans le boîtier et maintenez les deux boutons environ 6 secondes, jusqu’au témoin rouge.',
  ],
  modes: [
    'Trois façons d’écouter',
    'Isolez-vous du bruit, laissez entrer les sons extérieurs ou coupez les deux pour économiser la batterie.',
  ],
  ambience: [
    'Changer de mode',
    'Sur l’écran d’accueil de l’application, choisissez «\u00a0{noiseMode}\u00a0», «\u00a0{OP_01_03}\u00a0» ou «\u00a0{OP_01_01}\u00a0».',
  ],
  hearThrough: [
    'Entendre autour de soi',
    'Dans l’application, sélectionnez «\u00a0{OP_01_03}\u00a0» sous «\u00a0{FU_CU_03}\u00a0» et dosez le son extérieur.',
  ],
  presets: [
    'Préréglages antibruit',
    'Dans «\u00a0{FU_CU_03}\u00a0», choisissez le préréglage adapté au lieu où vous êtes.',
  ],
  equalizer: [
    'Régler le son',
    'Dans l’application, sous «\u00a0{FU_CU_11}\u00a0», choisissez un préréglage ou créez votre propre son.',
  ],
  swapKeys: [
    'Inverser les côtés',
    'Ce guide montre le motif A. Pour inverser L et R, sélectionnez le motif B dans «\u00a0{FU_CU_04}\u00a0».',
  ],
  battery: [
    'Vérifier la batterie',
    'Quand les écouteurs sont connectés, l’écran d’accueil de l’application affiche leur niveau de batterie.',
  ],
};
