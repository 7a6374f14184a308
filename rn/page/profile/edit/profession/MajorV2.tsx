/*
 * Lets the member pick a direction in a tree whose second level is mostly fetched on demand. Finer
 * directions come with the first load for the direction that the route names, and otherwise after
 * a check, into the state that the tree gets as below. Checking a direction that has no finer ones
 * saves at once; where there are some, the button saves, after one warning if none of them is
 * chosen.
 */
import { useEffect, useRef, useState } from 'react'
import { useClosePage } from '@/components/bar/useClosePage'
import { makeParts } from '@/components/parts/makeParts'
import { text, view } from '@/components/parts/Part'
import type { Branch } from '@/core/member/Branch'
import { toast } from '@/core/message/toast'
import { usePageContext } from '@/core/page/PageContext'
import { ping } from '@/core/tracking/ping'
import { useEffectEvent } from '@/core/util/useEffectEvent'
import { serverPaths } from '@/page/person/data/serverPaths'
import { fetchBranches } from '@/page/profile/edit/profession/fetchBranches'
import { readMajorRoute } from '@/page/profile/edit/profession/majorRoute'
import { TreePage } from '@/page/profile/edit/profession/TreePage'
import { answerMajor } from '@/page/profile/edit/profession/treeAnswers'
import { chosenAlong, nodesAlong, type TreeNode } from '@/page/profile/edit/profession/treeNodes'
import { useAnswerOnce } from '@/page/profile/edit/profession/useAnswerOnce'
import { useShake } from '@/page/profile/edit/profession/useShake'
import { useTree } from '@/page/profile/edit/profession/useTree'
import { getSubMajorList } from '@/page/profile/edit/save/profileRequests'

const { Foot, Tip } = makeParts((tokens, isDark) => ({
  Foot: view({
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    paddingBottom: 20,
    backgroundColor: isDark ? tokens['bg-card'] : 'rgba(255, 255, 255, 0.95)',
  }),
  Tip: text({
    height: 30,
    fontSize: 14,
    lineHeight: 30,
    textAlign: 'center',
    color: isDark ? tokens['vip-text'] : '#FFAD3A',
    backgroundColor: isDark ? '#3A3320' : '#FBFADB',
  }),
}))

/**
 * An entry without a code or a name is left out, since flatMap adds nothing for an empty array;
 * the tree thus gets no row that could not be shown or answered.
 */
async function fetchFiner(code: string, showsProgress = false): Promise<Branch[]> {
  const list = await getSubMajorList(code, showsProgress)
  return list.flatMap(({ mj_code, tag_name }) => (mj_code && tag_name ? { code: mj_code, name: tag_name } : []))
}

/** The choice of a direction of work or studies, and of a finer one. It answers with the broadcast "major/v2". */
export default function MajorV2() {
  const context = usePageContext()
  const [route] = useState(() => readMajorRoute(context.req))
  const { select_majorid, openSubMajorPage, top_pf_code, position } = route
  const [finer, setFiner] = useState<Readonly<Record<string, Branch[]>>>({})

  const tree = useTree({
    codes: route.codes,
    below: finer,
    async fetcher() {
      // Both requests run side by side and the tree waits for the two, so the direction from the
      // route has its finer ones from the start. If either rejects, the whole load does.
      const [directions, below] = await Promise.all([
        fetchBranches(serverPaths.directions, 'major', { pf: top_pf_code }, context),
        select_majorid && openSubMajorPage ? fetchFiner(select_majorid) : [],
      ])
      return directions.map(each => (each.code === select_majorid && below.length > 0 ? { ...each, sub: below } : each))
    },
  })

  const record = useEffectEvent((ping_type: string, fields?: object) =>
    ping({ event_name: 'major_page', from: route.from, parentFrom: route.parentFrom, ping_type, ...fields }),
  )
  useEffect(() => record('show'), [])
  const isFirstAnswer = useAnswerOnce(() =>
    record('close', { major_id: chosenAlong(tree.nodes, tree.way), top_pf_code, position }),
  )
  const close = useClosePage()
  const { translateX, shake } = useShake()
  const [isTipShown, showTip] = useState(false)
  // The node checked last, against which a late reply is compared.
  const latest = useRef<TreeNode>(null)

  // A check passes the way it has just got from the toggle, because tree.way in the same render
  // can still be the one before it.
  function save(way = tree.way) {
    if (!isFirstAnswer()) return
    const [direction] = nodesAlong(tree.nodes, way)
    // The member's own may be none of these: who has not touched them has not given it up.
    if (direction || tree.isTouched) answerMajor(chosenAlong(tree.nodes, way), Boolean(direction?.sub.length), route)
    close()
  }

  function press() {
    // With a direction that has finer ones but none chosen, the first press shows the tip and
    // shakes the page, and the second saves, as the tip is shown by then. Without a direction the
    // press saves too, unless the route requires one.
    const [direction, chosen] = nodesAlong(tree.nodes, tree.way)
    if (route.is_required && !direction) return toast('请选择职业方向')
    // None of the finer ones may fit: who insists goes without.
    if (!direction?.sub.length || chosen || isTipShown) return save()
    showTip(true)
    shake()
  }

  async function check(node: TreeNode) {
    showTip(false)
    latest.current = node
    const way = tree.toggle(node)
    // Ways are arrays compared by identity: the node counts as chosen only if the toggle gives
    // back its own path. A node that was given up, or one with finer ones already loaded, has
    // nothing to fetch or save.
    if (way !== node.path || node.sub.length > 0) return
    // Only a way of length 1, a direction of the first level, is asked about. A finer one gets the
    // empty list and goes straight on to save.
    const below = way.length === 1 && openSubMajorPage ? await fetchFiner(node.code, true) : []
    // If another node was checked while the request ran, this reply must neither save nor open
    // anything.
    if (latest.current !== node) return
    if (below.length > 0) setFiner(known => ({ ...known, [node.code]: below }))
    else save(way)
  }

  return (
    <TreePage
      title={route.isRegisterTestStyle ? '职业方向' : '选择方向'}
      tree={tree}
      translateX={translateX}
      hasArrows={false}
      bottomSpace={114}
      onCheck={check}
      onSave={press}
    >
      {isTipShown ? (
        <Foot>
          <Tip accessibilityRole="alert">还未选择细分方向</Tip>
        </Foot>
      ) : null}
    </TreePage>
  )
}
