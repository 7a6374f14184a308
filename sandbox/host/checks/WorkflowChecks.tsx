/*
 * Starts a workflow of two steps and shows each status that it reports, in the order heard.
 */
import { useState } from 'react'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { startWorkflow } from '@/core/share/workflow'
import { CheckCard } from './CheckCard'

/**
 * Both steps open the same screen and differ only in `step`.
 */
const steps = ['第一步', '第二步'].map(step => screenRoute('CoreChecks', { show: 'step', step }))

export function WorkflowChecks() {
  const { react_id } = usePageContext()
  const [heard, setHeard] = useState<string[]>([])
  // Statuses are added and not replaced, so one told twice would show twice.
  const start = () => startWorkflow(react_id, steps, null, ({ status }) => setHeard(before => [...before, status]))

  return <CheckCard title="流程" lines={[heard.join('、')]} buttons={{ 开始两步流程: start }} />
}
