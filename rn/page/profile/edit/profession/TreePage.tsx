import type { ComponentProps, ReactNode } from 'react'
import { RightButton } from '@/components/bar/RightButton'
import { TitleBar } from '@/components/bar/TitleBar'
import { Page } from '@/components/page/Page'
import { makeParts } from '@/components/parts/makeParts'
import { view } from '@/components/parts/Part'
import { TreeView } from '@/page/profile/edit/profession/TreeView'
import type { Tree } from '@/page/profile/edit/profession/useTree'

interface Props extends Omit<ComponentProps<typeof TreeView>, 'nodes' | 'way'> {
  title: string
  tree: Tree
  /** The top level, where not all of it is shown. */
  nodes?: Tree['nodes']
  /** Stands over the tree. */
  header?: ReactNode
  onSave: () => void
  /** Lies over the tree's end. */
  children?: ReactNode
}

const { Divider } = makeParts((tokens, isDark) => ({
  Divider: view({ height: 1, backgroundColor: isDark ? tokens['common-border'] : '#E0EBEE' }),
}))

/** The page on which a member chooses from a tree. */
export function TreePage({ title, tree, nodes = tree.nodes, header, onSave, children, ...rows }: Props) {
  // What is not there yet cannot have been given up.
  const save = () => tree.status === 'success' && onSave()
  return (
    <Page
      loaderStatus={tree.status}
      loaderErrorTitle={tree.errorMsg}
      onErrorClick={tree.retry}
      CustomTitleBar={
        <>
          <TitleBar title={title} rightComponent={<RightButton onPress={save}>保存</RightButton>} />
          <Divider />
        </>
      }
    >
      {header}
      <TreeView {...rows} nodes={nodes} way={tree.way} />
      {children}
    </Page>
  )
}
