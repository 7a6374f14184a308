/*
 * Lets the member choose an industry, and mostly a finer one, in a tree, then broadcasts the
 * answer and closes. The route is read once and steers what is loaded, what counts as complete and
 * whether the choice of a direction follows. Checking a node with nothing below it saves at once;
 * the button saves too, or refuses while the choice is incomplete.
 */
import { useRef, useState } from 'react'
import { useClosePage } from '@/components/bar/useClosePage'
import { chosenCodes, PROFESSION_CODE_FOR_STUDENT } from '@/core/member/professionPath'
import { toast } from '@/core/message/toast'
import { openSchema } from '@/core/navigation/openSchema'
import { screenRoute } from '@/core/navigation/screenRoute'
import { usePageContext } from '@/core/page/PageContext'
import { addTrace } from '@/core/tracking/addTrace'
import { ping } from '@/core/tracking/ping'
import { fetchBranches } from '@/page/profile/edit/profession/fetchBranches'
import { MissingChildBar } from '@/page/profile/edit/profession/MissingChildBar'
import { ProfessionHint } from '@/page/profile/edit/profession/ProfessionHint'
import { readProfessionRoute } from '@/page/profile/edit/profession/professionRoute'
import { TreePage } from '@/page/profile/edit/profession/TreePage'
import { answerProfession } from '@/page/profile/edit/profession/treeAnswers'
import { chosenAlong, type TreeNode } from '@/page/profile/edit/profession/treeNodes'
import { useAnswerOnce } from '@/page/profile/edit/profession/useAnswerOnce'
import { useShake } from '@/page/profile/edit/profession/useShake'
import { useTree } from '@/page/profile/edit/profession/useTree'

const isStudents = ({ code }: TreeNode) => code === PROFESSION_CODE_FOR_STUDENT

/** The choice of an industry. It answers with the broadcast "profession/v2". */
export default function ProfessionPickerPage() {
  const context = usePageContext()
  const [route] = useState(() => readProfessionRoute(context.req))
  // Made once for the life of the page, so the request for the industries and the pings carry the
  // same trace.
  const [{ trace_id }] = useState(() => addTrace('profession_page', context.req))
  const { isRegisterTestStyle, notChildren, source, from, cid, company } = route

  const tree = useTree({
    codes: route.forbidDefaultSelect ? [] : route.codes,
    fetcher() {
      const path = route.isRegistering ? 'user/v5/profession' : 'user/v5/profession_with_predict'
      const { pfs, stage, mobile } = route
      // A job with an id above 0 is asked for without its company. A missing id becomes NaN, for
      // which the comparison is false, so the company is then sent.
      const job = Number(route.workExpId) > 0 ? {} : { cid, company }
      return fetchBranches(path, 'profession', { pfs, stage, mobile, ...job, trace_id }, { ...context, ...route })
    },
  })
  // While nothing is chosen the index is -1, where an array has no element, so top is undefined.
  const top = tree.nodes[tree.way[0] ?? -1]
  // The students' industry is complete by itself even if it has nodes below it, and notChildren
  // makes that so for all industries.
  const needsChild = (node?: TreeNode) => node && node.sub.length > 0 && !isStudents(node) && !notChildren

  const record = (ping_type: string, fields: object) =>
    ping({ event_name: 'profession_page', from, parentFrom: route.parentFrom, trace_id, ping_type, ...fields })
  const recordChoice = (ping_type: string, way = tree.way) =>
    record(ping_type, { cid, company, profession_id: chosenAlong(tree.nodes, way) })

  const isFirstAnswer = useAnswerOnce(() => recordChoice('close'))
  const close = useClosePage()
  const { translateX, shake } = useShake()
  const wasShaken = useRef(false)
  const [isChildMissing, setChildMissing] = useState(false)

  // Without an industry each press gives the toast. With one that lacks its finer industry, the
  // shake and the bar it brings come once, as the ref is not set back.
  function refuse() {
    if (!top) return toast('请选择所在的行业')
    if (wasShaken.current) return
    wasShaken.current = true
    shake(() => setChildMissing(true))
  }

  function save(way = tree.way, isAutomatic = false) {
    if (!isFirstAnswer()) return
    const chosen = chosenAlong(tree.nodes, way)
    const codes = chosenCodes(chosen).join(',')
    // The same codes as the route brought are no news and are not broadcast, unless the choice of
    // a direction follows, which gets its broadcast in any case.
    if (codes !== route.select_professionid || route.nextMajor) answerProfession(chosen, route)
    if (route.nextMajor) {
      const { register_platform } = route
      openSchema(context, screenRoute('MajorV2', { select_professionid: codes, source, from, register_platform }))
    } else recordChoice(isAutomatic ? 'auto_submit' : 'submit', way)
    close()
  }

  function check(node: TreeNode) {
    setChildMissing(false)
    const way = tree.toggle(node)
    const fields = { level: node.path.length, hasSub: node.sub.length, text: node.name }
    // The toggle gives back the node's own path only when the node is now chosen, so giving up a
    // choice does not save.
    const isAnswer = node.sub.length === 0 && way === node.path
    if (isAnswer) record('auto_save', fields)
    record('clickItem', fields)
    if (isAnswer) save(way, true)
  }

  // For example, the way [2] to an industry with finer ones is refused, while [2, 0] is saved. An
  // optional choice is not refused, even when empty.
  const isRefused = !route.isOptional && (!top || (tree.way.length === 1 && needsChild(top)))
  // With noStudent the students' industry is left out of what is drawn only. The tree keeps its
  // full list, since the way holds positions in tree.nodes, and a shorter list would shift them.
  return (
    <TreePage
      title={isRegisterTestStyle ? '所在行业' : '选择行业'}
      tree={tree}
      nodes={route.noStudent ? tree.nodes.filter(node => !isStudents(node)) : tree.nodes}
      header={route.pf_rn_hint?.text ? <ProfessionHint {...route.pf_rn_hint} /> : null}
      hint={isRegisterTestStyle || !needsChild(top) ? undefined : '已选顶级行业，继续选择细分行业'}
      isFirstOpen={route.isGuessOpen && !tree.isTouched}
      translateX={translateX}
      bottomSpace={94}
      onCheck={check}
      onSave={() => (isRefused ? refuse() : save())}
    >
      {isChildMissing && needsChild(top) ? (
        <MissingChildBar isClosable={isRegisterTestStyle} onClose={() => setChildMissing(false)} />
      ) : null}
    </TreePage>
  )
}
