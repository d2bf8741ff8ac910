import { start } from '@/app/start/entry';

start();
