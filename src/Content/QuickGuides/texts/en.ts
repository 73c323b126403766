/**
 * Header and body of each page. A body must fit a small phone: 150 letters at most. Braces are filled in
 * as in the FAQ, which tells the same key operations.
 */
export const en = {
  // Headphones, corded earphones and speakers
  charge: [
    'Charging',
    'Connect the product to a USB power source with the included cable. Charge it fully before first use.',
  ],
  power: [
    'Turning on and off',
    'Press and hold the function button until the indicator lamp lights up. Hold it again to turn the product off.',
  ],
  pair: [
    'Pairing',
    'With the product off, hold the function button until the lamp flashes. Select “{model}” in your phone’s Bluetooth settings.',
  ],
  wear: [
    'Wearing the headphones',
    'Wear the side with the buttons on your left ear. Adjust the headband until both earpads lie flat.',
  ],
  play: [
    'Playing and pausing',
    'Press the function button once to play music. Press it again to pause.',
  ],
  volume: ['Adjusting the volume', 'Press + to turn the volume up and − to turn it down.'],
  skip: ['Changing tracks', 'Press and hold + for the next track, or − for the previous one.'],
  call: [
    'Taking calls',
    'Press the function button once to answer a call. Press it again to end the call.',
  ],
  assistant: [
    'Voice assistant',
    'Press the function button twice to start your phone’s voice assistant.',
  ],
  speakerOn: ['Turning on', 'Press and hold the power button until the indicator lamp lights up.'],
  speakerPair: [
    'Pairing',
    'With the speaker off, hold the power button until the lamp flashes. Select “{model}” in your phone’s Bluetooth settings.',
  ],
  speakerOff: ['Turning off', 'Press and hold the power button until the indicator lamp goes out.'],

  // Earbuds
  takeOut: [
    'Turning on',
    'Take both earbuds out of the charging case. They turn on and connect to each other.',
  ],
  budsPair: [
    'Pairing',
    'Keep both earbuds near your phone and select “{model}” in its Bluetooth settings.',
  ],
  budsWear: [
    'Wearing the earbuds',
    'Check the L and R marks. Insert each earbud and twist it gently until it sits firmly.',
  ],
  budsPlay: [
    'Playing and pausing',
    'Press the R button once to play music. Press it again to pause.',
  ],
  budsSkip: [
    'Changing tracks',
    'Press the R button twice for the next track, or three times for the previous one.',
  ],
  budsVolume: [
    'Adjusting the volume',
    'Press the L button once to turn the volume up, or twice to turn it down.',
  ],
  budsCall: [
    'Taking calls',
    'Press and hold the L button to answer a call. Hold it again to end the call.',
  ],
  budsAssistant: [
    'Voice assistant',
    'Press and hold the R button to start your phone’s voice assistant.',
  ],
  touchNoise: ['Reducing noise', 'Tap the L touch sensor twice to turn “{noiseMode}” on or off.'],
  touchHear: [
    'Hearing your surroundings',
    'Tap the R touch sensor twice to turn “{OP_01_03}” on or off.',
  ],
  earDetection: [
    'Pausing automatically',
    'Music pauses when you take out an earbud and resumes when you put it back. You can change this in “{FU_CU_13}”.',
  ],
  putBack: [
    'Turning off',
    'Put both earbuds into the charging case. They turn off and start charging.',
  ],
  chargeCase: [
    'Charging the case',
    'Connect the charging case to a USB power source with the included cable.',
  ],
  reset: [
    'Resetting',
    'If the earbuds stop responding, put them into the case and hold both buttons for about 6 seconds, until the lamp lights in red.',
  ],

  // With the app
  modes: [
    'Three ways to listen',
    'Shut out noise, let your surroundings in, or turn both off to save the battery.',
  ],
  ambience: [
    'Switching modes',
    'On the app’s home screen, choose “{noiseMode}”, “{OP_01_03}”, or “{OP_01_01}”.',
  ],
  hearThrough: [
    'Hearing your surroundings',
    'Select “{OP_01_03}” in “{FU_CU_03}” in the app, and set how much sound comes in.',
  ],
  presets: [
    'Presets against noise',
    'In “{FU_CU_03}” in the app, choose the preset for the place you are in.',
  ],
  equalizer: [
    'Adjusting the sound',
    'In “{FU_CU_11}” in the app, choose a preset or create your own sound.',
  ],
  swapKeys: [
    'Swapping left and right',
    'This guide shows pattern A. To swap the operations of L and R, select pattern B in “{FU_CU_04}” in the app.',
  ],
  battery: [
    'Checking the battery',
    'While the earbuds are connected, the app’s home screen shows their battery level.',
  ],
} satisfies Record<string, [header: string, body: string]>;
