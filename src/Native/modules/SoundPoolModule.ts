/** Android: the two sounds of the ear camera. Nothing answers, and a sound that fails is not missed. */
export interface SoundPoolModule {
  initializeSoundPool(): void;
  playShutter(): void;
  playComplete(): void;
  releaseSoundPool(): void;
}
