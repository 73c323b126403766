/** The public files in which the 360 Reality Audio service describes its music apps. */

const COUNTRIES = [
  'country,tonara,wavebay,artist_connection',
  'JP,T,T,T',
  'US,T,T,T',
  'DE,T,T,T',
  'FR,,T,F',
  'BR,,,T',
  'IS,,,',
  '',
].join('\r\n');

const APPS = `sp_infos:
  tonara:
    app_name: Tonara Music
    icon_file: tonara.svg
    app_infos:
      android: &tonara
        pkg_name: example.tonara.music
        url_scheme: tonara
        launch_type: pre_install
      ios: *tonara
  wavebay:
    app_name: Wavebay
    icon_file: wavebay.svg
    app_infos:
      android: &wavebay
        app_dl_url: https://go.wavebay.example/get
        app_dl_url_type: adjust
        pkg_name: example.wavebay.player
        url_scheme: wavebay
        launch_type: adjust
        launch_param:
          url: https://go.wavebay.example/k3x9?deep_link=wavebay%3A%2F%2Foptimize%3F
      ios: *wavebay
  artist_connection:
    app_name: Stagelink
    icon_file: stagelink.svg
    app_infos:
      android: &stagelink
        app_dl_url: https://stagelink.example/get
        app_dl_url_type: web
        pkg_name: example.stagelink.app
        url_scheme: stagelink
        launch_type: universal_link
        launch_param:
          url: https://stagelink.example/optimize?
      ios: *stagelink
`;

const icon = (from: string, to: string, sign: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="160" height="160" viewBox="0 0 40 40">
<linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient>
<rect width="40" height="40" rx="9" fill="url(#g)"/>
<path d="${sign}" fill="none" stroke="#fff" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/></svg>`;

export const serviceListFiles = new Map([
  ['sp_country.csv', COUNTRIES],
  ['sp_infos.yaml', APPS],
  [
    'icons/tonara.svg',
    icon('#f2994a', '#d9435f', 'M21 26V10c1 4 7 4 7 9M21 26a4.5 4.5 0 1 1-9 0a4.5 4.5 0 1 1 9 0'),
  ],
  ['icons/wavebay.svg', icon('#38b6d8', '#2456b8', 'M8 16q4-6 8 0t8 0t8 0M8 25q4-6 8 0t8 0t8 0')],
  ['icons/stagelink.svg', icon('#9a6bea', '#4b2fa8', 'M10 29h20M20 10l-7 14M20 10l7 14M20 10v14')],
]);
