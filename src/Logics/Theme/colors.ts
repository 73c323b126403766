/** Colours that are the same in every theme. */
export const white = '#FFFFFF';
export const black = '#000000';
export const sumi_50 = '#f1f4f4';
export const sumi_300 = '#ADB3B3';
/** The icons of notes, which warn of nothing. */
export const noteGrey = '#919696';
/** Errors, low battery, caution icons. */
export const alert_01 = '#e04641';
/** @kept Of the maker's palette. */
export const highlight_01 = '#FFFF7A';
/** @kept Of the maker's palette. */
export const highlight_11 = '#808000';
/** @kept Of the maker's palette. */
export const attention_01 = '#f8ea21';
export const attention_02 = '#f39325';
export const transparent = '#00000000';
