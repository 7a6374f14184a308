/*
 * Fills the place of a job with the shared empty state, using a fixed line when the hint is
 * missing or empty.
 */
import { StyleSheet } from 'react-native'
import { EmptyDataView } from '@/components/empty/EmptyDataView'
import { EMPTY_STATE_IMAGE_2 } from '@/components/empty/statePictures'

/** In the place of a job that is gone. */
export const JobExpiredView = ({ emptyHint }: { emptyHint?: string }) => (
  <EmptyDataView
    text={emptyHint || '当前职位已失效'}
    uri={EMPTY_STATE_IMAGE_2}
    wrapper_style={styles.room}
    images_style={styles.picture}
  />
)

/**
 * A percentage margin is measured against the parent's width, even at the top.
 */
const styles = StyleSheet.create({
  room: { flex: 1, justifyContent: 'flex-start', marginTop: '50%' },
  picture: { width: 160, height: 160 },
})
