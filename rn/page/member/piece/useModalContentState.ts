import { type ReactNode, useState } from 'react'

/** A sheet with a menu, each entry of which may show something of its own in its place. */
export function useModalContentState() {
  const [show_modal, changeShowModal] = useState(false)
  const [destroy_with_hide, changeDestroyWithHide] = useState(true)
  const [modal_content_level, changeModalContentLeve] = useState<'parent' | 'child'>('parent')
  const [child_modal_content_node, changeChildModalContentNode] = useState<ReactNode>()
  return {
    show_modal,
    changeShowModal,
    destroy_with_hide,
    changeDestroyWithHide,
    modal_content_level,
    changeModalContentLeve,
    child_modal_content_node,
    changeChildModalContentNode,
  }
}
