import { Choice, Group, type GroupProps, Hint } from './controls';

const CODES = {
  'A friend’s equalizer for OPA1':
    'TkstUXVlbGxpbgAtAA8BBf8Q/////wEUAKUKuP//iALlEKP/AEgLuBaP//9MKUAt6/8AzHUwCPX/ARYATgBpAGcAaAB0ACAARAByAGkAdgBl',
  'The code of a web site': 'https://www.example.com/',
};

export function CameraGroup({ phone }: GroupProps) {
  const { codeInSight = '', showCode } = phone.facilities.pictures;
  return (
    <Group title="Camera">
      <Choice label="In sight" value={codeInSight} onChange={(code) => showCode(code || undefined)}>
        <option value="">Nothing</option>
        {Object.entries(CODES).map(([name, code]) => (
          <option key={name} value={code}>
            {name}
          </option>
        ))}
      </Choice>
      <Hint>OPA1 reads codes in its parametric equalizer, under “Import” in the menu.</Hint>
    </Group>
  );
}
