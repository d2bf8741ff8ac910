import { Avatar } from '../avatar/avatar';
import { Row, Section } from './parts';
import { portrait } from './pictures';

export const title = 'Avatar';

const SIZES = ['xs', 'sm', 'md', 'lg', 'xl'] as const;

export default function AvatarStory() {
  return (
    <>
      <Section name="picture, xs to xl">
        <Row>
          {SIZES.map(size => (
            <Avatar key={size} size={size} src={portrait} accessibilityLabel="李雷" />
          ))}
        </Row>
      </Section>
      <Section name="text: one Chinese character, else smaller">
        <Row>
          {SIZES.map(size => (
            <Avatar key={size} size={size} text="李" backgroundColor="#8FA3C8" />
          ))}
        </Row>
        <Row>
          {SIZES.map(size => (
            <Avatar key={size} size={size} text="HM" backgroundColor="#C8A98F" />
          ))}
        </Row>
      </Section>
      <Section name="icon, square">
        <Row>
          <Avatar shape="square" icon="store" iconColor="#fff" backgroundColor="#8FA3C8" />
          <Avatar shape="square" src={portrait} />
          <Avatar shape="square" size={50} text="50" fontSize={20} backgroundColor="#34B37E" />
        </Row>
      </Section>
      <Section name="a placeholder while the picture loads, or when it can't">
        <Row>
          <Avatar src="https://pictures.invalid/1.png" defaultSource={portrait} />
          <Avatar backgroundColor="#E5E5E5" />
          <Avatar size="md" src={portrait} styles={{ avatarCircleWrap: { width: 40, height: 40 } }} />
        </Row>
      </Section>
    </>
  );
}
