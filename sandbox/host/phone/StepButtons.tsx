import { host } from './host'

const results = { 跳过: 2, 完成这一步: 1 }

/** Ends a step of a workflow whose own page is not here to do it. */
export function StepButtons({ react_id }: { react_id: string }) {
  if (!host.workflows.isStep(react_id)) return null
  return (
    <footer className="step-buttons">
      {Object.entries(results).map(([title, code]) => (
        <button
          key={title}
          type="button"
          className="step-button"
          onClick={() => host.workflows.finish(react_id, '{}', code)}
        >
          {title}
        </button>
      ))}
    </footer>
  )
}
