/** The look of the page around the app. It touches the app's own screens only where browsers differ from phones. */
export const pageStyle = `
html, body, #root { height: 100%; margin: 0; }
body { overflow: hidden; }
.page {
  --ink: #1d2021; --soft: #6b7375; --line: #d9dedd; --paper: #eef1f0; --card: #ffffff; --accent: #1f6f68;
  position: absolute; inset: 0; display: flex; align-items: center; justify-content: center; gap: 16px;
  background: var(--paper); color: var(--ink);
  font: 14px/1.45 -apple-system, BlinkMacSystemFont, "Segoe UI", Roboto, sans-serif;
}
@media (prefers-color-scheme: dark) {
  .page { --ink: #e8ecec; --soft: #97a1a2; --line: #353b3c; --paper: #151818; --card: #202526; --accent: #5db5ab; }
}
.page button, .page select { font: inherit; color: inherit; cursor: pointer; }
.page button:disabled:not(.app *) { opacity: .4; cursor: default; }

.phone {
  position: relative; display: flex; flex-direction: column; box-sizing: border-box; flex: none;
  width: 410px; height: min(864px, calc(100% - 48px)); border: 10px solid #16191a; border-radius: 46px;
  overflow: hidden; background: #fff; transform: translateZ(0);
  box-shadow: 0 0 0 1px #3b4142, 0 30px 70px -20px rgba(10, 25, 25, .45);
}
.phone.dark { background: #191a1a; }
.app { position: relative; flex: 1; min-height: 0; display: flex; flex-direction: column; overflow: hidden; }
.app > div { flex: 1; min-height: 0; }
/* Phones break a word that is longer than its line; browsers would widen the view around it. */
.page .app * { overflow-wrap: anywhere; }
.status {
  display: flex; justify-content: space-between; align-items: center; flex: none; height: 34px;
  padding: 0 24px; font-size: 13px; font-weight: 600; letter-spacing: .02em; color: #1a1a1a;
  position: relative; z-index: 2;
}
.status.light-letters { color: #f4f6f6; }
/* An app in a dark theme of its own on a light phone. */
.status.light-letters:not(.away) { background: #191a1a; }
.signs { display: flex; gap: 6px; }

.home {
  position: absolute; inset: 0; z-index: 1; display: flex; align-items: flex-end; justify-content: center;
  padding-bottom: 90px; background: linear-gradient(160deg, #24514f, #101b22 70%);
}
.launcher {
  display: grid; justify-items: center; gap: 8px; border: 0; background: none;
  color: #fff !important; font-size: 13px;
}

.notices { position: absolute; z-index: 4; top: 42px; left: 10px; right: 10px; display: grid; gap: 6px; }
.page .notices button {
  display: grid; gap: 2px; padding: 12px 18px; border: 0; border-radius: 20px; text-align: left;
  background: #f4f6f6; color: #1a1a1a; box-shadow: 0 6px 24px rgba(0, 0, 0, .28);
}
.page .dark .notices button { background: #3a4041; color: #eef1f1; }
.notices strong { font-size: 12px; font-weight: 600; }

.settings {
  --ink: #1a1a1a; --soft: #6b7375; --line: #d9dedd; --accent: #1f6f68;
  position: absolute; inset: 0; z-index: 1; box-sizing: border-box; overflow: auto; padding: 42px 24px 24px;
  background: #f4f6f6; color: var(--ink); font-size: 16px;
}
.dark .settings {
  --ink: #eef1f1; --soft: #97a1a2; --line: #3a4142; --accent: #5db5ab; background: #191a1a;
}
.settings h1 { margin: 12px 0 16px; font-size: 26px; font-weight: 500; }
.settings h2 { margin: 28px 0 4px; font-size: 14px; font-weight: 600; color: var(--accent); }
.settings .return { min-height: 48px; padding: 0; border: 0; background: none; color: var(--accent); font-weight: 600; }
.settings .field { width: 100%; min-height: 56px; }
.settings button.field { padding: 0; border-width: 0 0 1px; background: none; text-align: left; }
.settings small { color: var(--soft); font-size: 14px; }

.scrim {
  position: absolute; inset: 0; z-index: 5; display: grid; place-items: center; background: rgba(0, 0, 0, .42);
}
.shade { pointer-events: none; animation: darken .15s; }
@keyframes darken { from { opacity: 0; } }
.loading { position: absolute; inset: 0; z-index: 5; }
.outside { position: absolute; inset: 0; border: 0; background: none; cursor: default !important; }
.spinner {
  width: 36px; height: 36px; border-radius: 50%; border: 3px solid rgba(255, 255, 255, .35);
  border-top-color: #fff; animation: turn .9s linear infinite;
}
@keyframes turn { to { transform: rotate(1turn); } }
.alert {
  position: relative; box-sizing: border-box; width: min(312px, calc(100% - 48px)); padding: 24px 24px 12px;
  border-radius: 24px; background: #fbfcfc; color: #1a1a1a; font-size: 15px;
  max-height: calc(100% - 48px); overflow: auto; overflow-wrap: anywhere;
  box-shadow: 0 16px 40px rgba(0, 0, 0, .25);
}
.dark .alert { background: #2b2f30; color: #eef1f1; }
.alert strong { font-weight: 600; }
.alert > strong { display: block; font-size: 18px; }
.alert p { margin: 8px 0 16px; white-space: pre-line; }
.alert footer { display: flex; flex-wrap: wrap; justify-content: flex-end; }
.alert footer button {
  min-width: 48px; min-height: 48px; padding: 0 14px; border: 0; border-radius: 24px; background: none;
  color: #17625b; font-weight: 600;
}
.dark .alert footer button { color: #7ccbc1; }
.alert .destructive { color: #c5372f !important; }
.pictures .photos { display: flex; flex-wrap: wrap; justify-content: center; gap: 8px; margin-top: 12px; }
.pictures .photos button { padding: 0; border: 0; background: none; }
.pictures img { display: block; height: 160px; max-width: 100%; object-fit: contain; border: 1px solid rgba(128, 128, 128, .4); border-radius: 8px; }
.pictures button img { height: 100px; }
.pictures a, .pictures label { display: block; margin-block: 12px; color: inherit; }
.pictures input { width: 100%; margin-top: 6px; }
.page .pictures .file { width: 100%; margin-top: 12px; padding: 10px; border: 1px solid rgba(128, 128, 128, .4); border-radius: 8px; background: none; color: inherit; }
.toast {
  position: absolute; z-index: 4; bottom: 64px; left: 50%; translate: -50%; padding: 10px 20px; border-radius: 20px;
  background: #3a4041; color: #eef1f1; pointer-events: none; animation: toast .3s 2s forwards;
}
@keyframes toast { to { opacity: 0; visibility: hidden; } }
.android .permission { padding-bottom: 24px; }
.android .permission footer { display: grid; gap: 6px; justify-content: stretch; }
.android .permission footer button { background: rgba(23, 98, 91, .1); border-radius: 14px; }
.android.dark .permission footer button { background: rgba(124, 203, 193, .12); }
.ios .alert { padding: 20px 0 0; border-radius: 16px; text-align: center; width: 280px; }
.ios .alert > :not(footer) { margin-inline: 18px; }
.ios .alert > strong:nth-last-child(2) { margin-bottom: 18px; }
/* Buttons that are too long for one line stand one above the other. */
.ios .alert footer { gap: 0; border-top: 1px solid rgba(128, 128, 128, .3); }
.ios .alert footer button { flex: 1 0 max-content; min-width: 50%; max-width: 100%; background: none; border-radius: 0; color: #0a6cdb; font-weight: 400; }
.ios.dark .alert footer button { color: #63a8ff; }
.ios .alert :focus-visible { outline-offset: -2px; }
.ios .alert footer .cancel { font-weight: 600; }

/* From the phone's upper edge down, so that nothing moves up when a group unfolds. */
.panel {
  flex: none; align-self: flex-start; box-sizing: border-box; width: 320px; max-height: 100%;
  padding: max(24px, calc((100vh - 864px) / 2)) 24px 24px; overflow: auto; scrollbar-gutter: stable;
}
.panel h2 { margin: 26px 0 8px; font-size: 12px; font-weight: 600; color: var(--soft); }
.panel h2:first-child { margin-top: 0; }
.field {
  display: flex; align-items: center; justify-content: space-between; min-height: 44px;
  border-bottom: 1px solid var(--line);
}
.field select { max-width: 160px; min-height: 34px; border: 0; background: var(--paper); text-align: right; }
.field [role="switch"] {
  appearance: none; position: relative; width: 42px; height: 24px; margin: 0; border-radius: 12px;
  background: var(--soft); cursor: pointer; transition: background .15s;
}
.field [role="switch"]::after {
  content: ""; position: absolute; top: 3px; left: 3px; width: 18px; height: 18px; border-radius: 50%;
  background: #fff; transition: left .15s;
}
.field [role="switch"]:checked { background: var(--accent); }
.field [role="switch"]:checked::after { left: 21px; }
.field [type="range"] { width: 140px; accent-color: var(--accent); }
.row { display: flex; flex-wrap: wrap; gap: 8px; margin: 10px 0; }
.group { border-bottom: 1px solid var(--line); }
.group summary {
  display: flex; align-items: center; justify-content: space-between; min-height: 44px;
  font-weight: 600; cursor: pointer;
}
.group summary::after {
  content: ""; width: 7px; height: 7px; margin-right: 6px; border: solid var(--soft); border-width: 0 2px 2px 0;
  transform: rotate(-45deg); transition: transform .15s;
}
.group[open] > summary::after { transform: rotate(45deg); }
.group > .field:last-child { border-bottom: 0; }
.controls > .row button { flex: 1; padding: 0 8px; }
.things { margin-top: 20px; }
.group .group { margin-left: 12px; }
.group .group:last-child { border-bottom: 0; }
.group .group summary { font-weight: 500; }
.hint { margin: 8px 0; color: var(--soft); font-size: 13px; }
.panel .row button, .panel .main, .panel .note, .fold {
  min-height: 40px; padding: 0 14px; border: 1px solid var(--line); border-radius: 10px; background: var(--card);
}
.panel .main {
  width: 100%; margin-top: 12px; border: 0; background: var(--accent); color: #fff !important; font-weight: 600;
}
@media (prefers-color-scheme: dark) { .panel .main { color: #10201e !important; } }
.panel .note { display: block; width: 100%; box-sizing: border-box; margin: 12px 0 0; padding: 10px 14px; text-align: left; overflow-wrap: anywhere; }
.town { position: relative; height: 170px; margin-top: 4px; border-radius: 10px; overflow: hidden; cursor: crosshair; }
.signal { display: flex; flex-wrap: wrap; justify-content: space-between; padding: 10px 0 8px; border-bottom: 1px solid var(--line); }
.signal small { color: var(--soft); font-size: 12px; }
.signal input { width: 100%; margin: 6px 0 2px; accent-color: var(--accent); }
.limits { position: relative; width: 100%; height: 20px; margin: 0 8px; }
.limits small { position: absolute; border-top: 3px solid #d9534b; text-align: right; }
.limits small + small { right: 0; border-color: #3d9a5c; text-align: left; }
.page :focus-visible { outline: 2px solid var(--accent); outline-offset: 2px; }
.fold { display: none; }

@media (max-width: 760px) {
  .phone { width: 100%; height: 100%; border: 0; border-radius: 0; box-shadow: none; }
  /* The panel's button gets a strip of its own. */
  .with-panel .phone { align-self: flex-start; height: calc(100% - 56px); }
  .panel { position: absolute; z-index: 10; right: 12px; bottom: 8px; width: auto; padding: 0; overflow: visible; text-align: right; }
  .fold { display: inline-block; }
  .controls { display: none; }
  .open { display: flex; flex-direction: column-reverse; align-items: flex-end; gap: 8px; }
  .open .controls {
    display: block; width: 272px; max-height: 70vh; overflow: auto; padding: 18px;
    border-radius: 16px; background: var(--paper); text-align: left; box-shadow: 0 12px 40px rgba(0, 0, 0, .35);
  }
}
@media (prefers-reduced-motion: reduce) { .spinner { animation-duration: 3s; } }
`;
