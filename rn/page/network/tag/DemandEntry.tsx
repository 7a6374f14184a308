import { lazy, Suspense, useState } from 'react'
import type { DemandPopupProps } from '@/page/network/tag/CustomAiTagPopup'
import { TagEntryRow } from '@/page/network/tag/TagEntryRow'

const CustomAiTagPopup = lazy(() => import('@/page/network/tag/CustomAiTagPopup'))

/** Leads to the popup in which the member says whom they look for. */
export function DemandEntry(popup: DemandPopupProps) {
  const [isOpen, setOpen] = useState<boolean>()
  return (
    <>
      <TagEntryRow words="没找到？说说你想认识谁" onPress={() => setOpen(true)} />
      {isOpen === undefined ? null : (
        <Suspense fallback={null}>
          <CustomAiTagPopup {...popup} visible={isOpen} onClose={() => setOpen(false)} />
        </Suspense>
      )}
    </>
  )
}
