import { lazy, Suspense } from 'react'
import { present } from '@/hooks/present'
import { Backdrop } from '../dialogs/Backdrop'
import { Overlay } from '../dialogs/Overlay'

const load = () =>
  lazy(() =>
    import('./ImageViewer').catch((error: unknown) => {
      ImageViewer = load() // a failure would be remembered for good
      throw error
    }),
  )
let ImageViewer = load()

/** Shows the pictures at these addresses over the whole screen, beginning with one of them. */
export const showPictures = (list: string[], index = 0) =>
  void present<void>(
    (close) => (
      <Suspense
        fallback={
          <Overlay onBack={close}>
            <Backdrop onPress={close} />
          </Overlay>
        }
      >
        <ImageViewer images={list} index={index} closeViewer={close} />
      </Suspense>
    ),
    undefined,
  )
