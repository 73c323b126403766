/**
 * Draws a labelled checkbox as a switch. The caller holds the value and must pass it back after
 * set.
 */
interface Props {
  label: string;
  on: boolean;
  set: (on: boolean) => void;
}

export const Switch = ({ label, on, set }: Props) => (
  <label className="field">
    {label}
    <input
      type="checkbox"
      role="switch"
      aria-checked={on}
      checked={on}
      onChange={({ target }) => set(target.checked)}
    />
  </label>
);
