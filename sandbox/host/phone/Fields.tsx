/** What a page was opened with, a line for each field. */
export function Fields({ fields }: { fields: object }) {
  const entries = Object.entries(fields).filter(([, value]) => value !== undefined && value !== '')
  if (entries.length === 0) return null
  return (
    <dl className="fields">
      {entries.map(([name, value]) => (
        <div key={name} className="field">
          <dt className="field-name">{name}</dt>
          <dd className="field-value">{typeof value === 'object' ? JSON.stringify(value, null, 2) : String(value)}</dd>
        </div>
      ))}
    </dl>
  )
}
