/** What the groups of the panel are made of. */
import type { ReactNode } from 'react';
import type { SimulatedDevice } from '../../devices/SimulatedDevice';
import type { SimulatedPhone } from '../../phone/SimulatedPhone';

export { Switch } from '../Switch';

export interface GroupProps {
  phone: SimulatedPhone;
  /** The one that the panel's "Model" names, linked or not. */
  device: SimulatedDevice;
}

/** Folded until the visitor opens it. */
export const Group = ({ title, children }: { title: string; children: ReactNode }) => (
  <details className="group">
    <summary>{title}</summary>
    {children}
  </details>
);

interface ChoiceProps {
  label: string;
  value: string;
  onChange: (value: string) => void;
  children: ReactNode;
}

export const Choice = ({ label, value, onChange, children }: ChoiceProps) => (
  <label className="field">
    {label}
    <select value={value} onChange={({ target }) => onChange(target.value)}>
      {children}
    </select>
  </label>
);

interface RangeProps {
  label: string;
  value: number;
  min: number;
  max: number;
  onChange: (value: number) => void;
}

export const Range = ({ label, onChange, ...range }: RangeProps) => (
  <label className="field">
    {label}
    <input type="range" {...range} onChange={({ target }) => onChange(target.valueAsNumber)} />
  </label>
);

/** Buttons side by side, by their titles. One without an action is greyed out. */
export const Buttons = ({ actions }: { actions: Record<string, (() => void) | false> }) => (
  <div className="row">
    {Object.entries(actions).map(([title, action]) => (
      <button type="button" key={title} disabled={!action} onClick={action || undefined}>
        {title}
      </button>
    ))}
  </div>
);

export const Hint = ({ children }: { children: ReactNode }) => <p className="hint">{children}</p>;
