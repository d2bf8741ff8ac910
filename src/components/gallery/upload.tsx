import { useState } from 'react';
import { Text } from 'react-native';
import { Button } from '@/kit/button/button';
import { Row, Section, useSay } from '@/kit/gallery/parts';
import { ignoreRequestError } from '@/services/ignore-request-error';
import { upload } from '@/services/upload';
import { Avatar } from '../image/avatar';
import { ImagePicker } from '../upload/image-picker';
import { InputImage } from '../upload/input-image';
import { Upload } from '../upload/upload';

export const title = 'Upload';

export default function UploadStory() {
  const say = useSay();
  const [avatar, setAvatar] = useState<string>();
  const [files, setFiles] = useState(() => [
    { url: '/pictures/items/bear.svg' },
    { url: '/pictures/items/tea.svg' },
  ]);
  const [report, setReport] = useState('');
  return (
    <>
      <Section name="Upload: around any element, around a button">
        <Row>
          <Upload
            mediaType="photo"
            onUpload={picked =>
              upload(picked)
                .then(([address]) => setAvatar(address))
                .catch(ignoreRequestError)
            }
          >
            <Avatar src={avatar} />
          </Upload>
          <Upload sourceType={['album']} limit={0.1} onUpload={() => {}}>
            <Button>{say('小于 0.1 MB 的图片', 'A picture below 0.1 MB')}</Button>
          </Upload>
        </Row>
      </Section>
      <Section name="ImagePicker">
        <ImagePicker files={files} onChange={setFiles} multiple maxLength={5} />
      </Section>
      <Section name="InputImage">
        <InputImage
          styles={{ wrap: { paddingHorizontal: 12, backgroundColor: '#fff' } }}
          onChange={({ text, images }) => setReport(`${text} ${images.length}`)}
          onUploading={running => setReport(running ? '…' : '')}
        />
        <Text>{report}</Text>
      </Section>
    </>
  );
}
