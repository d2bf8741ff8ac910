import { createKitStyle } from '../theme/create-kit-style';

export const styleSheet = createKitStyle({
  player: { overflow: 'hidden', backgroundColor: '#000000' },
  surface: { width: '100%', height: '100%' },
  poster: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  playArea: {
    position: 'absolute',
    top: '50%',
    left: '50%',
    width: 50,
    height: 50,
    marginTop: -25,
    marginLeft: -25,
  },
  play: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 50,
    height: 50,
    borderRadius: 25,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  pressed: { opacity: 0.7 },
  speed: {
    position: 'absolute',
    top: '50%',
    right: 6,
    marginTop: -16,
    paddingVertical: 6,
    borderRadius: 4,
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
  speedText: { color: '#FFFFFF', fontSize: 14, lineHeight: 20 },
  drawer: { width: '35%', backgroundColor: 'transparent' },
  rates: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-around',
    backgroundColor: 'rgba(128, 128, 128, 0.3)',
  },
  rate: { paddingHorizontal: 8, color: '#FFFFFF', fontSize: 14, lineHeight: 20 },
  // The background keeps the primary colour readable on dark videos.
  currentRate: { borderRadius: 10, color: '$color_primary', backgroundColor: '#FFFFFF', overflow: 'hidden' },
});
