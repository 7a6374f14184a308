/**
 * Draws one radio button per choice, the checked one decided by the caller's value alone: a click
 * just reports its key. The label also names the radio group, so two groups on a page need
 * different labels.
 */
interface Props<Key extends string> {
  label: string
  choices: Record<Key, string>
  value: Key
  columns?: number
  onChoose: (key: Key) => void
}

/** One of a few, all in view. */
export const Choice = <Key extends string>({ label, choices, value, columns = 3, onChoose }: Props<Key>) => (
  <fieldset className="choice">
    <legend>{label}</legend>
    <div style={{ gridTemplateColumns: `repeat(${columns}, 1fr)` }}>
      {(Object.entries(choices) as [Key, string][]).map(([key, title]) => (
        <label key={key}>
          <input type="radio" name={label} checked={key === value} onChange={() => onChoose(key)} />
          <span>{title}</span>
        </label>
      ))}
    </div>
  </fieldset>
)
