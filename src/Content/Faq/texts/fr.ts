/*
 * Supplies the French wording of a product help section as one constant object, with a question
 * and its answer pieces grouped under each topic. Nothing is computed here: the strings are plain
 * data, and the names in braces stay in them as literal text, so whatever displays an answer has
 * to replace them first. Many answers are split into pieces for different kinds of product or
 * phone, which have to be picked and put in order before they read as one text. The imported type
 * is used only for checking at compile time and leaves no import at run time.
 */
import type { FaqTexts } from '../FaqTexts';

const guide =
  'Lorsque le produit est connecté, «\u00a0{system:keyGuide}\u00a0» indique ce que fait chaque touche.';

/**
 * Step numbers are typed into the strings, so pieces of one topic must agree. In `pair`,
 * `earbuds`, `worn` and `speaker` each begin with "1." as alternatives, and `select` continues
 * with 2 and 3. In `leftUpdate`, `threeTimes`, `hold` and `quickly` are alternative second steps
 * before `takeOut` starts at 3, while `alone` restarts at 1. Adding a step to one piece means
 * renumbering those after it. Pieces carry no newline at either end; `\n` only separates lines
 * inside a piece. Keep brace names, including prefixes such as `audio:`, unchanged when rewording,
 * since they are keys rather than French text.
 */
export const fr: FaqTexts = {
  notes: {
    since: '* Disponible à partir du firmware {since}.',
    customize:
      '* «\u00a0{FU_CU_01}\u00a0» s’ouvre avec le bouton situé en haut à droite de l’écran d’accueil de l’application.',
  },
  pair: {
    question: 'Comment appairer le produit à mon téléphone\u00a0?',
    earbuds:
      '1. Sortez les deux écouteurs du boîtier de charge. Ils restent en attente d’appairage tant qu’aucun autre appareil ne s’y connecte.',
    worn: '1. Produit éteint, maintenez le bouton de fonction enfoncé jusqu’à ce que le témoin clignote.',
    speaker:
      '1. Enceinte éteinte, maintenez le bouton marche/arrêt enfoncé jusqu’à ce que le témoin clignote.',
    select:
      '2. Ouvrez les réglages Bluetooth de votre téléphone et sélectionnez «\u00a0{model}\u00a0».\n3. Ouvrez cette application. Elle trouve le produit automatiquement.\n* L’appairage ne se fait qu’une fois. Ensuite, le produit se reconnecte dès que vous l’allumez.',
  },
  power: {
    question: 'Comment allumer et éteindre le produit\u00a0?',
    earbuds:
      'Les écouteurs s’allument quand vous les sortez du boîtier de charge et s’éteignent quand vous les y replacez.',
    worn: 'Maintenez le bouton de fonction enfoncé jusqu’à ce que le témoin s’allume. Pour éteindre le produit, maintenez-le de nouveau jusqu’à ce que le témoin s’éteigne.',
    speaker:
      'Maintenez le bouton marche/arrêt, sur le dessus, jusqu’à ce que le témoin s’allume. Pour éteindre l’enceinte, maintenez-le de nouveau jusqu’à ce que le témoin s’éteigne.',
  },
  charge: {
    question: 'Comment recharger le produit\u00a0?',
    earbuds:
      'Placez les deux écouteurs dans le boîtier de charge et fermez le couvercle. Pour recharger le boîtier, branchez-le sur une alimentation USB avec le câble fourni.',
    others: 'Branchez le produit sur une alimentation USB avec le câble fourni.',
    dry: '* Vérifiez que le port et la fiche sont secs avant de les brancher.',
  },
  playback: {
    question: 'Comment contrôler la musique et le volume\u00a0?',
    guide,
    earbuds:
      'Avec l’affectation des touches par défaut\u00a0:\n• Lecture ou pause\u00a0: appuyez une fois sur le bouton R.\n• Piste suivante\u00a0: appuyez deux fois sur le bouton R.\n• Piste précédente\u00a0: appuyez trois fois sur le bouton R.\n• Monter le volume\u00a0: appuyez une fois sur le bouton L.\n• Baisser le volume\u00a0: appuyez deux fois sur le bouton L.',
    others:
      '• Lecture ou pause\u00a0: appuyez une fois sur le bouton de fonction.\n• Volume\u00a0: appuyez sur + ou −.\n• Piste suivante\u00a0: maintenez + enfoncé.\n• Piste précédente\u00a0: maintenez − enfoncé.',
    onCup:
      '* Les boutons se trouvent sur le bord arrière de l’oreillette gauche. Le bouton de fonction est le bouton rond.',
    inRow: '* Le bouton de fonction se trouve entre + et −.',
  },
  notListed: {
    question: 'Le produit n’apparaît pas dans la liste Bluetooth de mon téléphone',
    steps:
      '1. Rechargez le produit et posez-le près de votre téléphone.\n2. Désactivez le Bluetooth des autres appareils auxquels il est appairé. L’un d’eux s’est peut-être connecté en premier.\n3. Désactivez puis réactivez le Bluetooth de votre téléphone.',
    earbuds:
      '4. Placez les écouteurs dans le boîtier de charge, ressortez-les et relancez la recherche.',
    others: '4. Éteignez le produit, remettez-le en mode d’appairage et relancez la recherche.',
  },
  noSound: {
    question: 'Le produit est connecté, mais il n’y a pas de son',
    checks:
      '• Vérifiez que «\u00a0{model}\u00a0» est sélectionné comme sortie audio du téléphone.\n• Montez le volume sur le téléphone et sur le produit.\n• Sous Android, vérifiez dans les réglages Bluetooth que l’audio multimédia est activé pour le produit.',
    multipoint: '• Si un second appareil est connecté, arrêtez-y la lecture.',
    restart: 'Si le problème persiste, éteignez le produit et rallumez-le.',
  },
  calls: {
    question: 'Comment répondre à un appel et raccrocher\u00a0?',
    guide,
    byHolding:
      'Avec l’affectation des touches par défaut, maintenez le bouton L enfoncé pour répondre. Maintenez-le de nouveau pour raccrocher.',
    worn: 'Appuyez une fois sur le bouton de fonction pour répondre. Appuyez de nouveau pour raccrocher.',
    apps: '* Certaines applications d’appel ne réagissent pas aux boutons. Utilisez alors l’écran du téléphone.',
  },
  assistant: {
    question: 'Comment lancer l’assistant vocal de mon téléphone\u00a0?',
    guide,
    button: 'Avec l’affectation des touches par défaut, maintenez le bouton R enfoncé.',
    worn: 'Appuyez deux fois sur le bouton de fonction.',
    setUp:
      'L’assistant, par exemple Siri ou l’Assistant Google, doit d’abord être configuré sur le téléphone.',
    alexa:
      'Pour utiliser plutôt Amazon Alexa, sélectionnez-le dans «\u00a0{system:FU_CU_09}\u00a0». L’application Amazon Alexa est également nécessaire.',
    android:
      'Sous Android, à partir du firmware {freeKeys}, vous pouvez aussi affecter l’Assistant Google à l’un des côtés dans «\u00a0{system:FU_CU_09}\u00a0».',
  },
  parts: {
    question: 'Où trouver des pièces de rechange\u00a0?',
    answer:
      'Le produit étant connecté, ouvrez «\u00a0{system:BU_05} > {FU_UT_06}\u00a0». La page des pièces du {model} s’ouvre dans votre navigateur.',
  },
  battery: {
    question: 'Comment connaître le niveau de la batterie\u00a0?',
    home: 'Connectez le produit et ouvrez cette application. L’écran d’accueil affiche le niveau près de l’image du produit.',
    eachSide: 'Les écouteurs L et R sont affichés séparément.',
    chargingCase: 'Le niveau du boîtier de charge est également affiché.',
    rough: '* Le niveau est une estimation et varie par paliers.',
  },
  notCharging: {
    question: 'Le produit ne se recharge pas ou ne s’allume pas',
    cable: '• Enfoncez la fiche USB à fond et essayez un autre câble et une autre alimentation.',
    earbuds:
      '• Nettoyez les contacts des écouteurs et du boîtier avec un coton-tige sec, et vérifiez que les deux écouteurs sont bien en place dans le boîtier.',
    empty:
      '• Après une longue période d’inutilisation, la batterie peut devoir charger un moment avant que le produit ne réagisse.\n• Rechargez à température ambiante.\nSi le produit devient anormalement chaud, débranchez le câble, cessez de l’utiliser et contactez-nous.',
  },
  shortBattery: {
    question: 'La batterie se décharge vite',
    causes:
      'L’autonomie est plus courte dans les cas suivants\u00a0:\n• À volume élevé\n• Par temps froid',
    ambience: '• Lorsque «\u00a0{FU_CU_03}\u00a0» n’est pas réglé sur «\u00a0{OP_01_01}\u00a0»',
    ldac: '• Lorsque le codec LDAC est utilisé',
    age: 'Une batterie perd aussi de sa capacité avec le temps. Si l’autonomie reste très courte après une charge complète, contactez-nous.',
  },
  colour: {
    question: 'L’application affiche mon produit dans la mauvaise couleur',
    answer:
      'Le produit n’indique pas sa couleur à l’application. Choisissez-la dans «\u00a0{system:FU_CU_08} > {FU_CU_10}\u00a0». Seule l’image de l’application change.',
  },
  appNotFound: {
    question: 'L’application ne trouve pas le produit',
    steps:
      '1. Vérifiez que le produit est connecté dans les réglages Bluetooth du téléphone et qu’il diffuse de la musique.\n2. Dans les réglages du téléphone, autorisez cette application à utiliser le Bluetooth («\u00a0Appareils à proximité\u00a0» sous Android).\n3. Revenez dans l’application et touchez «\u00a0{BU_57}\u00a0» si ce bouton s’affiche.\n4. Si le problème persiste, supprimez le produit des réglages Bluetooth et appairez-le de nouveau.',
    secondApp:
      '* Le produit ne se connecte à cette application que sur un téléphone à la fois. Quittez l’application sur l’autre téléphone.',
  },
  permissions: {
    question: 'Pourquoi l’application demande-t-elle ma position\u00a0?',
    answer:
      '• Les anciennes versions d’Android ne laissent une application rechercher des produits Bluetooth que si elle a accès à la localisation.\n• «\u00a0{FU_UT_13}\u00a0» utilise votre position pour enregistrer le lieu de la dernière connexion du produit. Vous pouvez laisser cette fonction désactivée.',
  },
  otherPhone: {
    question: 'Comment passer à un autre téléphone\u00a0?',
    disconnect:
      '1. Ouvrez «\u00a0{FU_CU_01}\u00a0» et touchez «\u00a0{BU_18}\u00a0». Le produit se déconnecte et passe en mode d’appairage.',
    managed:
      '1. Déconnectez le produit dans les réglages Bluetooth de votre téléphone actuel et mettez-le en mode d’appairage.',
    select:
      '2. Sélectionnez «\u00a0{model}\u00a0» dans les réglages Bluetooth de l’autre téléphone.\n* Si le produit se reconnecte sans cesse au premier téléphone, désactivez un instant le Bluetooth de celui-ci.',
  },
  dropouts: {
    question: 'Le son est saccadé',
    checks:
      '• Gardez le téléphone près du produit, sans que votre corps, un mur ou du métal ne fasse obstacle.\n• Éloignez-vous des routeurs Wi-Fi et des fours à micro-ondes. Les gares et autres lieux très fréquentés sont aussi source d’interférences.\n• Fermez les applications que vous n’utilisez pas.',
    codec:
      '• Sélectionnez {stableCodec} dans «\u00a0{audio:FU_CU_02}\u00a0». Ce codec demande moins de bande passante que les codecs haute qualité.',
    android: '• Sous Android, sélectionnez AAC dans «\u00a0{audio:FU_CU_02}\u00a0».',
    lowLatency: '• Désactivez «\u00a0{FU_CU_15}\u00a0».',
  },
  delay: {
    question: 'Le son est décalé dans les vidéos ou les jeux',
    cause:
      'Le Bluetooth retarde toujours un peu le son. La plupart des applications vidéo compensent ce décalage, mais les jeux et les directs ne le peuvent souvent pas.',
    lowLatency: 'Pour réduire le décalage, activez «\u00a0{audio:FU_CU_15}\u00a0».',
    withoutLdac: '* Ce mode est incompatible avec LDAC. Le codec passe en AAC.',
    others:
      'Si le décalage est anormalement long, fermez les autres applications, relancez la vidéo et reconnectez le produit.',
  },
  quiet: {
    question: 'Le son est trop faible',
    checks:
      '• Montez le volume sur le téléphone, dans l’application de musique et sur le produit.\n• Vérifiez si une limite de volume est définie sur le téléphone.',
    inEar: '• Retirez les saletés des embouts et des sorties sonores.',
    balance: '• Si un seul côté est faible, vérifiez «\u00a0{audio:FU_CU_12}\u00a0».',
    speaker: '• Vérifiez que rien ne recouvre l’enceinte.',
  },
  microphone: {
    question: 'Mon correspondant m’entend mal',
    checks:
      '• Sur l’écran d’appel, vérifiez que «\u00a0{model}\u00a0» est sélectionné et que le micro n’est pas coupé.\n• Autorisez l’application d’appel à utiliser le micro.\n• Écartez cheveux et vêtements du produit et tournez le dos au vent.',
    corded: '• Laissez la télécommande pendre librement par-dessus vos vêtements.',
  },
  computer: {
    question: 'Puis-je utiliser le produit avec un ordinateur\u00a0?',
    answer:
      'Oui, si l’ordinateur prend en charge l’audio Bluetooth.\n1. Mettez le produit en mode d’appairage.\n2. Ajoutez «\u00a0{model}\u00a0» dans les réglages Bluetooth de l’ordinateur.\n3. Sélectionnez-le comme sortie audio.\n* Cette application ne fonctionne que sous Android et iOS.',
  },
  codecs: {
    question: 'Quels codecs sont pris en charge et comment en choisir un\u00a0?',
    list: 'Le produit prend en charge {codecs}. Un iPhone n’utilise que AAC et SBC.\nChoisissez le codec dans «\u00a0{audio:FU_CU_02}\u00a0».',
    androidOnly: 'Ce réglage ne s’affiche que sous Android.',
    restart:
      'Redémarrez le produit lorsque l’application vous le demande. Le nouveau codec est ensuite utilisé.',
    inCase: '{ME_069}',
  },
  codecStays: {
    question: '{ME_EX_001}',
    phone:
      'Un codec n’est utilisé que si votre téléphone le prend aussi en charge. Sinon, la connexion se fait en AAC ou en SBC.\n• Vérifiez dans la fiche technique du téléphone qu’il prend en charge ce codec. Un iPhone n’utilise que AAC et SBC.\n• Sous Android, ouvrez la fiche du produit dans les réglages Bluetooth et activez l’audio HD ou le codec, si cette option est proposée.',
    lowLatency: '• Pour utiliser LDAC, désactivez «\u00a0{FU_CU_15}\u00a0».',
    twsPlus: '• {ME_031_05}',
    pairAgain:
      '• Éteignez le produit et rallumez-le. Si le codec ne change toujours pas, supprimez le produit des réglages Bluetooth et appairez-le de nouveau.',
  },
  settings: {
    question: 'Où se trouvent les réglages du produit\u00a0?',
    where:
      'Le produit étant connecté, touchez le bouton en haut à droite de l’écran d’accueil de l’application. «\u00a0{FU_CU_01}\u00a0» réunit tous les réglages du {model}.',
    tabs: 'Ils sont répartis entre les onglets «\u00a0{FU_CU_21}\u00a0» et «\u00a0{FU_CU_22}\u00a0».',
    app: 'Les réglages de l’application elle-même se trouvent sous «\u00a0{FU_UT_12}\u00a0», dans le menu en haut à gauche.',
  },
  withoutApp: {
    question: 'L’application doit-elle rester ouverte pendant l’écoute\u00a0?',
    answer:
      'Non. Le produit diffuse le son par la connexion Bluetooth du téléphone, avec ou sans l’application. Celle-ci sert à modifier les réglages et à consulter l’état du produit.\n* «\u00a0{FU_UT_13}\u00a0» n’enregistre la position que si l’application est en cours d’exécution, au moins en arrière-plan.',
  },
  guideSounds: {
    question: 'Puis-je désactiver le guidage vocal\u00a0?',
    answer:
      'Oui. Ouvrez «\u00a0{system:FU_CU_05}\u00a0» et sélectionnez «\u00a0{OP_29_02}\u00a0». Les bips de confirmation, eux, ne peuvent pas être désactivés.',
  },
  rename: {
    question: 'Comment changer le nom Bluetooth\u00a0?',
    answer:
      '1. Ouvrez «\u00a0{system:FU_CU_08} > {OP_12}\u00a0».\n2. Saisissez jusqu’à {nameLength} caractères. Seuls les lettres sans accent, les chiffres, les espaces et les symboles courants sont acceptés.\n3. Suivez les instructions de l’application pour redémarrer le produit et l’appairer de nouveau. D’ici là, le téléphone affiche l’ancien nom.',
  },
  version: {
    question: 'Quelle est la version du firmware de mon produit\u00a0?',
    where: 'Ouvrez «\u00a0{system:FU_CU_08}\u00a0» et consultez «\u00a0{OP_14}\u00a0».',
    eachSide:
      'Les versions des écouteurs R et L sont affichées séparément. «\u00a00000\u00a0» signifie que la version de cet écouteur n’a pas pu être lue.',
  },
  update: {
    question: 'Comment mettre à jour le firmware\u00a0?',
    steps:
      'Lorsqu’un nouveau firmware est disponible, un message apparaît sur l’écran d’accueil de l’application. Le téléphone doit être connecté à Internet.\n1. Rechargez le produit et le téléphone.\n2. Touchez «\u00a0{BU_16}\u00a0» dans le message.\n3. Touchez «\u00a0{BU_15}\u00a0» et suivez les instructions. Gardez l’application ouverte et le produit près du téléphone jusqu’à la fin.',
    time: '* La mise à jour prend jusqu’à {minutesAndroid} minutes sous Android et jusqu’à {minutesIos} minutes sur iPhone.',
    androidOnly:
      '* Ce produit ne peut être mis à jour qu’avec un téléphone Android. La mise à jour prend jusqu’à {minutesAndroid} minutes.',
    cable: '* {ME_FW_08}',
  },
  updateFails: {
    question: 'La mise à jour du firmware échoue ou s’interrompt',
    steps:
      '1. Rechargez le produit. La mise à jour ne démarre pas si sa batterie est faible.\n2. Éteignez le produit, rallumez-le et connectez-le à l’application.\n3. Arrêtez la musique et éloignez-vous des routeurs Wi-Fi et des autres appareils Bluetooth.\n4. Relancez la mise à jour et laissez l’application à l’écran jusqu’à la fin.',
    cable: '* {ME_FW_08}',
    earbuds:
      '* Ne placez les écouteurs dans le boîtier de charge, ou ne les en sortez, que lorsque l’application vous le demande.',
    multipoint: '* Si un second appareil est connecté, déconnectez-le avant de commencer.',
    reset: '* Si le produit ne fonctionne pas correctement après la mise à jour, réinitialisez-le.',
  },
  reset: {
    question: 'Comment réinitialiser le produit\u00a0?',
    when: 'Réinitialisez le produit s’il ne réagit plus ou ne se connecte plus.',
    earbuds: '1. {ME_FW_37}',
    others:
      '1. Maintenez simultanément le bouton de fonction et + jusqu’à ce que le produit redémarre.',
    pairAgain: '2. {ME_060}\n3. {ME_062}',
  },
  locator: {
    question: 'L’application peut-elle m’aider à retrouver un produit égaré\u00a0?',
    answer:
      'Elle peut indiquer où le produit a été connecté à votre téléphone pour la dernière fois, si vous avez activé cette fonction au préalable.\n• Pour l’activer, ouvrez «\u00a0{FU_UT_12} > {FU_UT_13}\u00a0» dans le menu en haut à gauche.\n• Pour voir le lieu, ouvrez «\u00a0{FU_UT_02}\u00a0» dans le même menu.\n* L’application ne peut pas suivre un produit déplacé après sa déconnexion.',
  },
  dataSharing: {
    question: 'Comment ne plus partager mes données d’utilisation\u00a0?',
    answer:
      'Ouvrez «\u00a0{FU_UT_12} > {FU_UT_14}\u00a0» dans le menu en haut à gauche et désactivez l’option. Toutes les fonctions de l’application restent disponibles.\nLa page «\u00a0{FU_UT_10}\u00a0» du même menu précise ce qui est collecté.',
  },
  language: {
    question: 'Comment changer la langue de l’application\u00a0?',
    answer:
      'L’application suit la langue du téléphone. Modifiez-la dans les réglages du téléphone, puis rouvrez l’application. Si la langue n’est pas proposée, l’application s’affiche en anglais.',
  },
  care: {
    question: 'Comment nettoyer et ranger le produit\u00a0?',
    wipe: '• Essuyez-le avec un chiffon doux et sec. N’utilisez ni alcool, ni diluant, ni autre solvant.',
    inEar:
      '• Retirez les embouts pour les laver et laissez-les sécher complètement avant de les remettre.',
    headphones:
      '• Après usage, essuyez la transpiration sur les coussinets et laissez-les sécher à l’ombre.',
    store:
      '• Tenez-le à l’abri de la chaleur, de l’humidité et du soleil.\n• Rechargez-le avant de le ranger pour longtemps, puis de temps en temps.',
  },
  manual: {
    question: 'Où consulter le mode d’emploi\u00a0?',
    where:
      'Le produit étant connecté, ouvrez «\u00a0{system:BU_05} > {FU_UT_04}\u00a0». Le mode d’emploi s’ouvre dans le navigateur\u00a0; le téléphone doit donc être connecté à Internet.',
    quickGuide: 'Pour voir les gestes de base en images, ouvrez «\u00a0{system:FU_CU_07}\u00a0».',
  },
  contact: {
    question: 'Comment demander une réparation ou contacter l’assistance\u00a0?',
    answer:
      'Touchez «\u00a0{FU_UT_05}\u00a0» dans le menu en haut à gauche. Merci de préparer les éléments suivants\u00a0:\n• Le modèle ({model}) et la version de son firmware\n• Le modèle de votre téléphone et la version de son système\n• Ce qui se produit et ce que vous avez déjà essayé\n• Votre preuve d’achat, pour une réparation',
  },
  fit: {
    question: 'Les écouteurs tiennent mal ou les basses sont faibles',
    eartips:
      'Dans les deux cas, les embouts n’isolent généralement pas assez l’oreille.\n• Vérifiez les repères L et R, insérez chaque écouteur et tournez-le doucement jusqu’à ce qu’il tienne bien.\n• Essayez une autre taille d’embouts. Vos deux oreilles peuvent demander des tailles différentes.',
    fins: '• Glissez l’ailette en caoutchouc dans le creux de l’oreille.',
  },
  oneSide: {
    question: 'Un seul écouteur fonctionne',
    answer:
      '1. Vérifiez que les deux écouteurs sont chargés.\n2. {ME_068}\n3. Gardez les écouteurs côte à côte un instant pour qu’ils se connectent entre eux.\n4. Si l’un d’eux reste muet, réinitialisez le produit.',
  },
  bothBuds: {
    question: 'L’application indique «\u00a0{ME_090}\u00a0»',
    answer:
      'Ces réglages ne sont modifiables que si les deux écouteurs sont connectés\u00a0:\n{bothBuds}\nSortez les deux écouteurs du boîtier de charge, attendez qu’ils soient connectés et réessayez.',
  },
  keyAssign: {
    question: 'Puis-je changer la fonction des boutons\u00a0?',
    where: 'Oui, dans «\u00a0{system:FU_CU_04}\u00a0».',
    swap: 'Le motif A est le réglage par défaut. Le motif B inverse les commandes des côtés L et R.',
    common: 'Le motif C donne les mêmes commandes aux deux côtés.',
    free: 'À partir du firmware {freeKeys}, vous pouvez choisir la fonction de chaque geste. Les versions antérieures proposent un choix de motifs.',
    inCase: '{ME_069}',
  },
  ambience: {
    question: 'Comment passer de «\u00a0{noiseMode}\u00a0» à «\u00a0{OP_01_03}\u00a0»\u00a0?',
    app: 'Sélectionnez le mode sur l’écran d’accueil de l’application ou dans «\u00a0{audio:FU_CU_03}\u00a0».\n• «\u00a0{noiseMode}\u00a0» atténue le bruit autour de vous.\n• «\u00a0{OP_01_03}\u00a0» vous laisse entendre votre environnement.\n• «\u00a0{OP_01_01}\u00a0» coupe ces deux fonctions.',
    eachSide:
      'Avec l’affectation des touches par défaut, vous pouvez aussi toucher deux fois le capteur tactile L pour «\u00a0{noiseMode}\u00a0», ou deux fois le capteur R pour «\u00a0{OP_01_03}\u00a0».',
    guide,
  },
  hearThrough: {
    question: 'Comment mieux entendre ce qui m’entoure\u00a0?',
    answer:
      'Ouvrez «\u00a0{audio:FU_CU_03}\u00a0» et sélectionnez «\u00a0{OP_01_03}\u00a0». Vous pouvez ensuite doser le son extérieur sur {levels} niveaux.\n* Même dans ce mode, certains sons peuvent vous échapper. Restez vigilant dans la circulation.',
  },
  noiseRemains: {
    question: 'J’entends encore du bruit avec «\u00a0{noiseMode}\u00a0»',
    limits:
      'Ce mode est surtout efficace sur les sons graves et continus, comme les moteurs ou la climatisation. Les voix et les bruits soudains restent en partie audibles.',
    earbuds: '• Utilisez des embouts qui isolent bien l’oreille.',
    headphones:
      '• Veillez à ce que les coussinets soient bien à plat, sans cheveux ni branches de lunettes dessous.',
    presets:
      '• Dans «\u00a0{audio:FU_CU_03}\u00a0», choisissez le préréglage adapté au lieu où vous êtes.',
    wind: '• Par vent fort, sélectionnez «\u00a0{OP_01_01}\u00a0» pour réduire le bruit du vent.',
  },
  personalize: {
    question:
      'Comment adapter «\u00a0{noiseMode}\u00a0» à mes oreilles et à mon environnement\u00a0?',
    answer:
      '• À vos oreilles\u00a0: portez les deux écouteurs dans un endroit calme, ouvrez «\u00a0{audio:FU_CU_03}\u00a0», sélectionnez «\u00a0{noiseMode}\u00a0» et touchez «\u00a0{FU_CU_16}\u00a0» plus bas. Ne bougez pas les écouteurs pendant la mesure.\n• À votre environnement\u00a0: avec «\u00a0{noiseMode}\u00a0» sélectionné, choisissez le préréglage «\u00a0Optimized\u00a0». Le produit mesure le bruit et s’y adapte.',
  },
  quickHearThrough: {
    question: 'Puis-je parler à quelqu’un sans retirer les écouteurs\u00a0?',
    answer:
      'Oui, avec «\u00a0{OP_03}\u00a0». Cette fonction baisse la musique et laisse passer les voix.',
    guide,
    settings:
      'Vous pouvez la régler dans «\u00a0{audio:OP_03}\u00a0».\n* Tant qu’elle est active, certains réglages, comme l’égaliseur, ne sont pas modifiables.',
  },
  equalizer: {
    question: 'Comment régler les basses et les aigus\u00a0?',
    where:
      'Ouvrez «\u00a0{audio:FU_CU_11}\u00a0». Choisissez un préréglage, ou ajustez les bandes et enregistrez le résultat comme réglage personnel.',
    parametric:
      'Utilisez «\u00a0{ME_126_01}\u00a0» pour un réglage rapide, ou «\u00a0{ME_127_01}\u00a0» pour définir précisément la fréquence, le gain et le facteur Q.',
    sharing:
      'Le menu en haut à droite de «\u00a0{ME_127_01}\u00a0» propose «\u00a0{ME_131_03}\u00a0» et «\u00a0{ME_131_04}\u00a0», qui permettent d’échanger des réglages sous forme de codes 2D.',
    sampleRate: '* {ME_128}',
  },
  balance: {
    question: 'Puis-je régler la balance gauche/droite\u00a0?',
    answer:
      'Oui. Ouvrez «\u00a0{audio:FU_CU_12}\u00a0» et déplacez le curseur vers le côté qui doit être plus fort. «\u00a0{BU_29}\u00a0» le ramène au centre.',
  },
  volumeSteps: {
    question: 'Le volume varie trop à chaque appui',
    answer:
      'Ouvrez «\u00a0{audio:FU_CU_23}\u00a0» et choisissez 32 ou 64 paliers au lieu de 16. Plus il y a de paliers, plus le réglage est fin.',
  },
  sidetone: {
    question: 'Puis-je entendre ma propre voix pendant les appels\u00a0?',
    answer:
      'Oui. Activez «\u00a0{audio:OP_33}\u00a0». Pendant les appels, le micro vous renvoie alors votre voix et les sons environnants.',
  },
  multipoint: {
    question: 'Puis-je connecter deux appareils en même temps\u00a0?',
    intro:
      'Oui. Vous pouvez par exemple écouter la musique d’un ordinateur tout en recevant les appels de votre téléphone.',
    managed:
      '1. Ouvrez «\u00a0{system:FU_CU_18}\u00a0» et touchez «\u00a0{BU_41}\u00a0».\n2. Sélectionnez «\u00a0{model}\u00a0» dans les réglages Bluetooth du second appareil.',
    byHand:
      '1. Appairez le produit à chaque appareil, l’un après l’autre.\n2. Pendant qu’il est connecté à l’un, sélectionnez «\u00a0{model}\u00a0» dans les réglages Bluetooth de l’autre.',
    oneAtATime:
      '* Un seul appareil diffuse à la fois. Mettez-le en pause avant de lancer la lecture sur l’autre.',
  },
  earDetection: {
    question: 'La musique se met en pause ou les écouteurs s’éteignent tout seuls',
    answer:
      'Les écouteurs détectent si vous les portez. Ils peuvent mettre la musique en pause quand vous les retirez et s’éteindre après 30 minutes sans être portés.\nChacune de ces fonctions se désactive dans «\u00a0{system:FU_CU_13}\u00a0».\n* Si cela se produit alors que vous les portez, essuyez les écouteurs et vérifiez leur position.',
  },
  autoPowerOff: {
    question: 'Les écouteurs s’éteignent lorsqu’ils ne sont pas connectés',
    answer:
      'Pour économiser la batterie, ils s’éteignent quelque temps après la perte de la connexion. Pour qu’ils restent allumés, désactivez «\u00a0{system:FU_CU_06}\u00a0».',
  },
  touchSensors: {
    question: 'Les capteurs tactiles réagissent trop facilement ou pas du tout',
    answer:
      'Ouvrez «\u00a0{system:FU_CU_19}\u00a0». Vous pouvez y modifier la sensibilité ou désactiver les capteurs.\n* Touchez le centre du capteur avec un doigt sec. Il peut ne pas réagir avec des gants.',
  },
  buttonSpeed: {
    question: 'Les doubles et triples appuis ne sont pas reconnus',
    answer:
      'Ouvrez «\u00a0{system:FU_CU_25}\u00a0» et sélectionnez «\u00a0{OP_57_01}\u00a0». Le produit attend alors plus longtemps l’appui suivant.',
  },
  ldac: {
    question: 'Comment écouter en LDAC\u00a0?',
    answer:
      'Il vous faut un téléphone Android compatible LDAC. Ce codec n’est pas disponible sur iPhone.\n1. Sélectionnez LDAC dans «\u00a0{audio:FU_CU_02}\u00a0».\n2. Si les réglages Bluetooth du téléphone proposent une option LDAC ou audio HD, activez-la.\n3. Lancez la musique et vérifiez «\u00a0{ME_031_02_01}\u00a0» dans l’application.\n* {ME_228_02}',
  },
  spatialAudio: {
    question: 'Comment configurer 360 Reality Audio\u00a0?',
    answer:
      'Ouvrez «\u00a0{audio:360 Reality Audio}\u00a0» et suivez les instructions. La forme de vos oreilles est mesurée à partir de photos, puis le résultat sert à optimiser un service de musique compatible.\n* Cette option ne s’affiche que sur les téléphones dotés d’un appareil photo et connectés à Internet.\n* Les services de musique peuvent être payants.',
  },
  leftUpdate: {
    question: 'Le côté L ne se connecte pas pendant la mise à jour du firmware',
    intro:
      'Les deux écouteurs sont mis à jour l’un après l’autre\u00a0; le côté L doit donc être appairé séparément.',
    putBack: '1. {ME_FW_16}',
    threeTimes: '2. {ME_FW_17}',
    hold: '2. {ME_FW_32}',
    quickly: '2. {ME_FW_36}',
    takeOut:
      '3. {ME_FW_18}\n4. Dans les réglages Bluetooth du téléphone, appairez le nom indiqué par l’application, puis revenez dans celle-ci et touchez «\u00a0{BU_09}\u00a0».',
    alone:
      '1. {ME_FW_46_02}\n2. Dans les réglages Bluetooth du téléphone, appairez le nom commençant par «\u00a0L_\u00a0», puis revenez dans l’application et touchez «\u00a0{BU_09}\u00a0».',
    reserved: '* {ME_FW_33}',
  },
  noUpdate: {
    question: 'Pourquoi l’application ne propose-t-elle pas de mise à jour du firmware\u00a0?',
    answer:
      'Le firmware du {model} ne peut pas être mis à jour avec cette application. Ce n’est pas une panne et vous n’avez rien à faire.',
  },
  endOfSupport: {
    question: 'Que signifie «\u00a0{ME_267_01}\u00a0»\u00a0?',
    answer:
      'La prise en charge du {model} dans cette application a pris fin en mars 2025. Vous pouvez toujours utiliser le produit avec l’application, mais le fonctionnement n’est plus garanti. L’écoute en Bluetooth n’est pas concernée.\nPour masquer ce message, cochez «\u00a0{ME_155}\u00a0» avant de le fermer.',
  },
};
