/*
 * Draws what PageBoundary shows once a page has thrown, and reports the error along with the route
 * the page was opened with. The member can retry, which is left to the caller through onRetry, or
 * have the host close the page.
 */
import { use, useEffect } from 'react'
import { TouchableOpacity, View } from 'react-native'
import { KeltoNative } from '@/core/host/KeltoNative'
import { PageContext } from '@/core/page/PageContext'
import { makeStyles } from '@/core/theme/makeStyles'
import { Text } from '@/core/theme/Text'
import { reportCaughtError } from '@/core/tracking/reportCaughtError'

interface Props {
  error: unknown
  onRetry: () => void
}

/** Stands in the place of a page whose script failed. */
export function PageFailure({ error, onRetry }: Props) {
  const { req, react_id } = use(PageContext)
  const styles = useStyles()

  // Reporting waits for an effect, so drawing stays free of side effects, and redrawing with the
  // same error and req sends no second report. A failure after a retry mounts this anew and is
  // reported again.
  useEffect(() => {
    reportCaughtError('page_root', error, { req })
  }, [error, req])

  // Closing goes by react_id, so it names this page whichever one is in front.
  return (
    <View style={styles.page} role="alert">
      <Text style={styles.title}>页面加载失败</Text>
      <TouchableOpacity style={styles.button} accessibilityRole="button" onPress={onRetry}>
        <Text style={styles.label}>点击重试</Text>
      </TouchableOpacity>
      <TouchableOpacity style={styles.way} accessibilityRole="button" onPress={() => KeltoNative.close2({ react_id })}>
        <Text style={styles.title}>返回</Text>
      </TouchableOpacity>
    </View>
  )
}

const useStyles = makeStyles(tokens => ({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, backgroundColor: tokens['bg-page'] },
  title: { fontSize: 15, lineHeight: 22, color: tokens['common-secondary'] },
  button: {
    height: 40,
    paddingHorizontal: 28,
    justifyContent: 'center',
    borderRadius: 20,
    backgroundColor: tokens['common-main'],
  },
  way: { height: 40, paddingHorizontal: 28, justifyContent: 'center' },
  label: { fontSize: 15, fontWeight: '600', color: tokens['common-text-white'] },
}))
