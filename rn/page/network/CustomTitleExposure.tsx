/*
 * Wraps a member's own title in a tracker that records once that it was seen, with who looked,
 * whose it is and where. Without a title the children come back bare. The page and its route
 * supply the viewer and the place.
 */
import { memo, type ReactNode } from 'react'
import { ExposureTracker } from '@/core/exposure/ExposureTracker'
import { usePageContext } from '@/core/page/PageContext'
import { useRoute } from '@/core/page/useRoute'
import { record } from '@/core/record/record'
import { text } from '@/core/record/values'

const route = record({ from: text, fr: text })

interface Props {
  customTitle?: string | null
  /** Whose title it is. */
  uid?: number | string
  /** Where it stands; the page's name where it is not given. */
  fr?: string
  /**
   * Gives the tracker a key made of member and place: uid 7 and fr `card` make
   * `custom_title_7_card`.
   */
  inScrollContainer?: boolean
  /**
   * Spread last, so a field of the same name replaces the one set here.
   */
  extraParams?: Record<string, unknown>
  children?: ReactNode
}

/** Records that the title which a member gave himself was seen. */
export const CustomTitleExposure = memo(function CustomTitleExposure(props: Props) {
  const { customTitle, uid, inScrollContainer = false, extraParams, children } = props
  const { auth_info, req } = usePageContext()
  const opener = useRoute(route)
  // A title of blanks counts as none. This return must stay below the hooks, which React needs in
  // the same order on each draw.
  if (!customTitle?.trim()) return children

  const fr = props.fr || req.component || 'unknown'
  return (
    <ExposureTracker
      wrap
      once
      click={false}
      event="custom_title_exposure"
      exposureKey={inScrollContainer ? `custom_title_${uid}_${fr}` : undefined}
      extra={{
        custom_title: customTitle,
        custom_title_length: customTitle.length,
        has_custom_title: true,
        viewer_uid: auth_info.u || auth_info.uid,
        target_uid: uid,
        fr,
        ct_page: req.component,
        ct_from: opener.from || opener.fr,
        ...extraParams,
      }}
    >
      {children}
    </ExposureTracker>
  )
})

/** Cards call it so. */
export const pingCustomTitle = CustomTitleExposure
