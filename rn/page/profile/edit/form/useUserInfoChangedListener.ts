import { useEffect } from 'react'
import type { Dispatch } from 'redux'
import { userInfoChanged } from '@/core/events/userInfoChanged'

/** Gives a page's store the picture of the member when that is changed elsewhere. Another value listens anew. */
export function useUserInfoChangedListener(dispatch: Dispatch, renewal?: unknown) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller says when to listen anew
  useEffect(
    () =>
      userInfoChanged.hear(({ avatar, avatar_src, figure }) =>
        dispatch({ type: 'userInfo', avatar, avatar_src, figure }),
      ),
    [dispatch, renewal],
  )
}
