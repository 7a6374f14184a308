import { useState } from 'react'
import { loadLater } from '@/core/util/loadLater'
import type { DemandPopupProps } from '@/page/network/tag/CustomAiTagPopup'
import { TagEntryRow } from '@/page/network/tag/TagEntryRow'

const CustomAiTagPopup = loadLater(() => import('@/page/network/tag/CustomAiTagPopup'))

/** Leads to the popup in which the member says whom they look for. */
export function DemandEntry(popup: DemandPopupProps) {
  const [isOpen, setOpen] = useState<boolean>()
  return (
    <>
      <TagEntryRow words="没找到？说说你想认识谁" onPress={() => setOpen(true)} />
      {isOpen === undefined ? null : <CustomAiTagPopup {...popup} visible={isOpen} onClose={() => setOpen(false)} />}
    </>
  )
}
