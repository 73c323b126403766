import { icon } from './icon';
import { arc, circle, dots, gear, rectangle } from './shapes';

export const AutoOffTimeSvg = icon(
  {
    canvas: 45,
    line:
      arc(22.5, 23.5, 15.8, 22, 338) +
      'M22.5 5.7v7M13 6.5l3.6 2.3-1.7 3.9' +
      'M15.4 20.3a2.2 2.2 0 0 1 2.2 2.2v2a2.2 2.2 0 0 1-4.4 0v-2a2.2 2.2 0 0 1 2.2-2.2z' +
      'M21 26.7v-6.4h3.8M21 23.4h3.2M28 26.7v-6.4h3.8M28 23.4h3.2',
  },
  { size: 44 },
);

export const DeviceManagementSvg = icon({
  canvas: 44,
  line:
    rectangle(6, 11, 14, 24, 2.5) +
    'M15 11V8.5A2.5 2.5 0 0 1 17.5 6h16A2.5 2.5 0 0 1 36 8.5V19M11.5 31h3' +
    gear(30.5, 30.5, 5.6, 2.2) +
    circle(30.5, 30.5, 2.2),
});

export const EarDetectionSvg = icon({
  canvas: 44,
  line:
    'M12.9 20.1a9.1 9.1 0 1 1 18.2 0c0 8.4-8.4 8.4-8.4 14a4.9 4.9 0 1 1-9.8 0' +
    circle(22, 20.5, 3.8) +
    'M22 5.2v2.6M13.7 7.3l1.3 2.2M30.3 7.3l-1.3 2.2',
  solid: circle(22, 20.5, 1.3),
});

export const HelpSvg = icon({
  canvas: 44,
  line: `${circle(22, 22, 16)}M17.3 18.2a4.7 4.7 0 1 1 7.3 3.9c-1.7 1.1-2.6 2-2.6 4`,
  solid: circle(22, 30.3, 1.2),
});

export const InformationSvg = icon({
  canvas: 44,
  line: `${circle(22, 22, 16)}M19.5 19.5H22V30M19 30h6`,
  solid: circle(21.8, 14.3, 1.3),
});

export const KeyAssignSvg = icon({
  canvas: 44,
  line:
    rectangle(5.7, 32.3, 32.6, 6, 2) +
    'M14.5 32.3v-5.3a3 3 0 0 1 3-3h9a3 3 0 0 1 3 3v5.3M17.3 17.5L22 5.7l4.7 11.8M19 13.5h6',
});

export const LocatorSvg = icon({
  canvas: 44,
  line:
    'M22 30c-5.3-5.6-8.5-10-8.5-15.5a8.5 8.5 0 0 1 17 0C30.5 20 27.3 24.4 22 30z' +
    'M13.3 23.3L6 25.8V38.3L16.7 34.7L27.3 38.3L38 34.7V22.2L31.5 24.4M16.7 34.7V29M27.3 38.3V29.5',
  solid: circle(22, 14.5, 2.6),
});

export const ManualSvg = icon({
  canvas: 44,
  line: 'M22 11.5C18.5 8.7 12.5 7.7 5.7 8v25.5c6.8-.3 12.8.7 16.3 3.5 3.5-2.8 9.5-3.8 16.3-3.5V8C31.5 7.7 25.5 8.7 22 11.5zM22 11.5V37',
});

export const ClipLatchSvg = icon({
  canvas: 44,
  line:
    'M18.5 12.5H15.2a9.5 9.5 0 0 0 0 19h3.3v-5h-3.3a4.5 4.5 0 0 1 0-9h3.3z' +
    'M25.5 12.5h3.3a9.5 9.5 0 0 1 0 19h-3.3v-5h3.3a4.5 4.5 0 0 0 0-9h-3.3z' +
    'M12.9 22h4M14.9 20v4M27.1 22h4' +
    'M13.5 8q8.5-4.6 17 0M13.5 36q8.5 4.6 17 0',
});

export const TouchSensorSvg = icon({
  canvas: 44,
  line:
    'M31 24.8v-1.2a2.4 2.4 0 0 0-4.8 0M26.2 23.6v-1.2a2.4 2.4 0 0 0-4.8 0v1.2M21.4 23v-6.6a2.4 2.4 0 0 0-4.8 0v12' +
    'M31 24.8a2.4 2.4 0 1 1 4.8 0v3.6a9.6 9.6 0 0 1-9.6 9.6h-2.4c-3.36 0-5.4-1.03-7.19-2.81l-4.32-4.32a2.4 2.4 0 0 1 3.4-3.38L17.8 29.6' +
    arc(19, 16, 5.8, -120, 120) +
    arc(19, 16, 10, -120, 110),
});

export const VoicePromptSvg = icon({
  canvas: 44,
  line:
    'M11 38.3v-5c0-1.6-.7-2.7-1.7-4.2C7.3 26.2 6 23.4 6 19.5 6 12 11.7 6.5 18.3 6.5c6 0 9.7 4 10 9.1l2.9 5.3c.4.8 0 1.5-.9 1.6l-1.7.2v2.3l-1.3 1.2 1 1.2c.3 2.8-.8 4.1-3.2 4.1h-3v6.8' +
    'M33.5 23.5a5 5 0 0 1 0 5.6M36.5 20.5a9.8 9.8 0 0 1 0 11.6',
});

export const AutoPausePlaySvg = icon({
  canvas: 44,
  line:
    arc(22, 22, 15.5, -75, 75) +
    arc(22, 22, 15.5, 105, 255) +
    'M33.5 15.5l3.5 2.7 2-4M10.5 28.5L7 25.8l-2 4M25.7 17.2v9.6M29.2 17.2v9.6',
  solid: 'M14.2 17.2v9.6a.7.7 0 0 0 1.1.6l6.7-4.8a.7.7 0 0 0 0-1.2l-6.7-4.8a.7.7 0 0 0-1.1.6z',
});

export const ExitRunSvg = icon({
  canvas: 24,
  pen: 1.8,
  line: 'M9 3.5H3.5v17H9M14.3 9l-1.8 5 3 2.5-.5 4M12.5 14l-1.5 3.5H7.5M9 11.5l2-2.8 3.3.3 2.2 2.8h2.8',
  solid: circle(16, 5.2, 1.9),
});

/** A globe. */
export const LanguageIconSvg = icon({
  canvas: 44,
  line:
    circle(22, 22, 16) +
    'M22 6v32M6 22h32M22 6c-11 8.5-11 23.5 0 32 11-8.5 11-23.5 0-32zM8.6 13.5h26.8M8.6 30.5h26.8',
});

export const UtilitySvg = icon({
  canvas: 16,
  line: `${circle(8, 8, 6.8)}${circle(8, 6.3, 2.2)}M3.9 13.3c.5-2 2-3.2 4.1-3.2s3.6 1.2 4.1 3.2`,
});

export const CustomizeSvg = icon({
  canvas: 16,
  line: 'M5.5 3.5h8.5M5.5 8h8.5M5.5 12.5h8.5',
  solid: dots(0.9, [2.4, 3.5], [2.4, 8], [2.4, 12.5]),
});

export const SettingIconSvg = icon(
  { canvas: 17, line: gear(8.5, 8.5, 5.4, 1.9) + circle(8.5, 8.5, 2.3) },
  { size: 16 },
);
