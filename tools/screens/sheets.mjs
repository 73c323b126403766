/** Screenshots side by side, each under its name; red where a check has found something. */
const SHEET = { width: 2000, height: 1900 };
const GAP = 8;

const figure = ({ name, picture, isFaulty }) => `<figure style="margin:0">
  <figcaption style="background:${isFaulty ? '#c22' : '#333'}">${name}</figcaption>
  <img src="data:image/jpeg;base64,${picture}"></figure>`;

/** The shots are of one size. The files are `${stem}-1.png` and so on. */
export async function writeSheets(browser, shots, { width, height }, stem) {
  const columns = Math.floor(SHEET.width / (width + GAP));
  const perSheet = columns * Math.floor(SHEET.height / (height + 30));
  const page = await browser.newPage({ viewport: { width: SHEET.width, height: 100 } });
  for (let first = 0; first < shots.length; first += perSheet) {
    await page.setContent(`<body style="margin:0;background:#889;color:#fff;font:15px/22px sans-serif;
      display:grid;grid-template-columns:repeat(${columns},${width}px);gap:${GAP}px">
      ${shots
        .slice(first, first + perSheet)
        .map(figure)
        .join('')}`);
    await page.screenshot({ path: `${stem}-${first / perSheet + 1}.png`, fullPage: true });
  }
  await page.close();
}
