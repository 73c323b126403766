import { useEffect, useRef } from 'react';
import { ValueSlider, type ValueSliderHandle } from './ValueSlider';

interface Props {
  name: string;
  titles: readonly string[];
  position: number;
  onChange: (position: number) => void;
}

/** A gliding slider for a setting: its thumb goes where the setting goes, also after a refusal. */
export function FollowingValueSlider({ name, titles, position, onChange }: Props) {
  const slider = useRef<ValueSliderHandle>(null);
  useEffect(() => slider.current?.setValue(position), [position]);
  return (
    <ValueSlider
      ref={slider}
      aria-label={name}
      titles={titles}
      defaultValue={position}
      stepless
      onSliderChange={onChange}
      onSlidingCompleted={onChange}
    />
  );
}
