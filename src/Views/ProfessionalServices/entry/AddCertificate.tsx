/*
 * Collects a certificate's name and picture in a small form and gives the finished pair to the
 * page that opened it, through `returnData`. The rules ask for both: a name of mere spaces fails,
 * and so does an empty list of pictures.
 */
import { FormPage } from '@/components/forms/FormPage'
import { FormPart } from '@/components/forms/FormPart'
import { TextRow } from '@/components/forms/TextRow'
import { MultiImageUploader } from '@/components/upload/MultiImageUploader'
import { useSubform } from '@/hooks/useEditForm'
import type { ProviderCertificate } from './ProviderEntry'

/** One more certificate for an application, which gets it back. */
export default function AddCertificate({ returnData }: { returnData(certificate: ProviderCertificate): void }) {
  const editing = useSubform({
    empty: { name: '', pictures: [] as string[] },
    rules: [
      [({ name }) => name.trim(), '请填写证书名称~'],
      [({ pictures }) => pictures.length, '请上传证书图片'],
    ],
    // The form holds a list because the uploader works on one, while a certificate has a single
    // `pic`: with `maxLength` 1, ['a.png'] becomes 'a.png'.
    handBack: ({ name, pictures: [pic] }) => returnData({ name, pic }),
  })
  return (
    <FormPage editing={editing}>
      <TextRow title="证书名称" placeholder="请填写名称" {...editing.typed('name')} />
      <FormPart title="证书图片">
        <MultiImageUploader maxLength={1} {...editing.pictures('pictures')} />
      </FormPart>
    </FormPage>
  )
}
